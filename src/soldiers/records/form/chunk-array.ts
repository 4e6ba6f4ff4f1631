/** Cuts a list into pieces of the given size; the last one holds the rest. */
export const chunkArray = <Item>(items: readonly Item[], size = 5): Item[][] =>
  Array.from({ length: Math.ceil(items.length / size) }, (_, index) =>
    items.slice(index * size, (index + 1) * size),
  );
