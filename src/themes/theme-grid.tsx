import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { useColumns } from '@/design/scroll/use-columns';
import { useWindowSize } from '@/design/window-size';
import { PagedList } from '@/frame/data/paged-list';

const GAP = 16;

const useThemeColumns = () => useColumns(2);

/** The side of a theme's picture in the grid. */
export function useThemeImageSize() {
  const columns = useThemeColumns();
  return (useWindowSize().width - (columns + 1) * GAP) / columns;
}

interface ThemeGridProps<Theme> extends Omit<
  ComponentProps<typeof PagedList<Theme>>,
  'renderItem' | 'numColumns'
> {
  rowGap: number;
  renderTile: (theme: Theme) => ReactNode;
}

/** Themes in columns, loaded page by page. */
export function ThemeGrid<Theme extends { id: number }>({
  rowGap,
  renderTile,
  ...props
}: ThemeGridProps<Theme>) {
  const columns = useThemeColumns();
  return (
    <PagedList<Theme>
      numColumns={columns}
      keyExtractor={({ id }) => String(id)}
      // Not the list's own padding: a header spans the whole width.
      renderItem={({ item, index }) => (
        <View
          style={{
            paddingLeft: GAP * (1 - (index % columns) / columns),
            paddingRight: (GAP * ((index % columns) + 1)) / columns,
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
