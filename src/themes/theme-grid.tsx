import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { windowSize } from '@/design/window-size';
import { PagedList } from '@/frame/data/paged-list';

const GAP = 16;

/** The side of a theme's picture in a grid of two columns. */
export const THEME_IMAGE_SIZE = (windowSize.width - 3 * GAP) / 2;

interface ThemeGridProps<Theme> extends Omit<
  ComponentProps<typeof PagedList<Theme>>,
  'renderItem' | 'numColumns'
> {
  rowGap: number;
  renderTile: (theme: Theme) => ReactNode;
}

/** Themes in two columns, loaded page by page. */
export function ThemeGrid<Theme extends { id: number }>({
  rowGap,
  renderTile,
  ...props
}: ThemeGridProps<Theme>) {
  return (
    <PagedList<Theme>
      numColumns={2}
      keyExtractor={({ id }) => String(id)}
      // Not the list's own padding: a header spans the whole width.
      renderItem={({ item, index }) => (
        <View
          style={{
            paddingLeft: index % 2 === 0 ? GAP : GAP / 2,
            paddingRight: index % 2 === 0 ? GAP / 2 : GAP,
            paddingBottom: rowGap,
          }}
        >
          {renderTile(item)}
        </View>
      )}
      {...props}
    />
  );
}
