// Measures the app beside something to compare it with, and fails where a figure is over its limit.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

/**
 * One line of the table. Both figures are in the same unit, so their ratio has none.
 */
export interface Row {
  name: string;
  ours: number;
  reference: number;
  unit: string;
  /** How many times the reference it may be at most. */
  limit?: number;
}

const folder = join(__dirname, 'bench');

/**
 * Runs the files one after another, so that they don't compete for the machine. Folders beside
 * them, such as `support`, are passed over by the ending of the name.
 */
async function main() {
  const lines = [['', 'ours', 'reference', 'ratio', 'limit']];
  let isOver = false;
  for (const file of readdirSync(folder).filter((name) => name.endsWith('.ts'))) {
    const { rows } = (await import(join(folder, file))) as { rows: () => Promise<Row[]> };
    for (const { name, ours, reference, unit, limit } of await rows()) {
      const show = (value: number) =>
        `${value.toLocaleString('en', { maximumSignificantDigits: 4 })} ${unit}`;
      // Written as a negation so that `NaN` counts as over the limit: 0 / 0 is neither above nor
      // below it.
      const isRowOver = limit !== undefined && !(ours / reference <= limit);
      isOver ||= isRowOver;
      lines.push([
        name,
        show(ours),
        show(reference),
        reference === 0
          ? '-'
          : `${(ours / reference).toLocaleString('en', { maximumSignificantDigits: 3 })}×`,
        limit === undefined ? '' : `${limit}×${isRowOver ? ' ✗' : ''}`,
      ]);
    }
  }
  // The first column is filled up on the right, the figures on the left, so that they end at the
  // same place.
  const widths = [0, 1, 2, 3, 4].map((column) => Math.max(...lines.map((line) => line[column]?.length ?? 0)));
  for (const [name = '', ...figures] of lines) {
    const cells = figures.map((figure, index) => figure.padStart(widths[index + 1] ?? 0));
    console.log([name.padEnd(widths[0] ?? 0), ...cells].join('   ').trimEnd());
  }
  // Ends the process even if a benchmark has left something open.
  process.exit(isOver ? 1 : 0);
}

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
