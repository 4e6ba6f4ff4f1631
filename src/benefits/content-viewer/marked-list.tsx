/*
 * Draws a list through the library's default renderer, but wraps each child in a row with a
 * marker. The caller chooses the marker and its height, and both go unchanged to each item.
 */
import { type CustomRendererProps, type TBlock, TNodeChildrenRenderer } from '@native-html/render';
import type { ComponentProps } from 'react';

import { ListStyle } from './list-style';

type MarkedListProps = CustomRendererProps<TBlock> &
  Pick<ComponentProps<typeof ListStyle.MarkedListItem>, 'markerBoxHeight' | 'renderMarker'>;

/** A list of the page with our marker beside each of its children. */
export function MarkedList({ TDefaultRenderer, markerBoxHeight, renderMarker, ...props }: MarkedListProps) {
  // The role comes after the spread, so it wins over one in the given viewProps and pairs with the
  // listitem role of the rows. The first child has index 0 and is counted as 1.
  return (
    <TDefaultRenderer {...props} viewProps={{ ...props.viewProps, role: 'list' }}>
      <TNodeChildrenRenderer
        tnode={props.tnode}
        renderChild={({ key, index, childElement }) => (
          <ListStyle.MarkedListItem
            key={key}
            index={index}
            markerBoxHeight={markerBoxHeight}
            renderMarker={renderMarker}
          >
            {childElement}
          </ListStyle.MarkedListItem>
        )}
      />
    </TDefaultRenderer>
  );
}
