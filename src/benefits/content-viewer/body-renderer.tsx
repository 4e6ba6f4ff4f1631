import { type CustomBlockRenderer, TChildrenRenderer, type TNode } from '@native-html/render';
import { startTransition, useEffect, useState } from 'react';

/** Some screens full. */
const GROUP_SIZE = 40;

const Group = ({ blocks }: { blocks: readonly TNode[] }) => <TChildrenRenderer tchildren={blocks} />;

/** Draws a long page from the top, group by group, so that its beginning can be read and scrolled at once. */
export const BodyRenderer: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const { children } = props.tnode;
  const [groups] = useState(() =>
    Array.from({ length: Math.ceil(children.length / GROUP_SIZE) }, (_, index) =>
      children.slice(index * GROUP_SIZE, (index + 1) * GROUP_SIZE),
    ),
  );
  const [drawn, setDrawn] = useState(1);
  useEffect(() => {
    if (drawn < groups.length) startTransition(() => setDrawn(drawn + 1));
  }, [drawn, groups]);

  return (
    <TDefaultRenderer {...props}>
      {groups.slice(0, drawn).map((blocks, index) => (
        <Group key={index} blocks={blocks} />
      ))}
    </TDefaultRenderer>
  );
};
