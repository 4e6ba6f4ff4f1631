import type { CustomBlockRenderer, CustomRendererProps, TBlock } from '@native-html/render';
import { createContext, type ReactNode, use, useState } from 'react';
import type { ViewStyle } from 'react-native';
import { createStore, type StoreApi, useStore } from 'zustand';

import { CustomScrollView } from '@/design/scroll/custom-scroll-view';

const LINE_COLOR = '#DCDCDC';
/** Longer texts wrap, else a sentence in a cell would be one line, several screens wide. */
const MAX_CELL_WIDTH = 260;

interface ColumnWidths {
  widths: Record<number, number>;
  /** Takes a cell's own width. Only a wider one changes its column. */
  report: (column: number, width: number) => void;
}

/** Empty outside a table. */
const TableColumnSyncContext = createContext<StoreApi<ColumnWidths> | null>(null);

function TableColumnSyncProvider({ children }: { children: ReactNode }) {
  const [store] = useState(() =>
    createStore<ColumnWidths>((set) => ({
      widths: {},
      report: (column, width) =>
        set((state) =>
          width > (state.widths[column] ?? 0) ? { widths: { ...state.widths, [column]: width } } : state,
        ),
    })),
  );
  return <TableColumnSyncContext value={store}>{children}</TableColumnSyncContext>;
}

type BlockProps = CustomRendererProps<TBlock>;

/** The renderer's own drawing, with our style over that of the page. */
function Styled({ TDefaultRenderer, over, ...props }: BlockProps & { over: ViewStyle }) {
  return <TDefaultRenderer {...props} style={{ ...props.style, ...over }} />;
}

export const TableRenderer: CustomBlockRenderer = (props) => (
  <CustomScrollView horizontal style={{ marginVertical: 8 }}>
    <TableColumnSyncProvider>
      <Styled
        {...props}
        over={{
          borderWidth: 1,
          borderColor: LINE_COLOR,
          borderRadius: 4,
          overflow: 'hidden',
          // Shows through between the cells, as the lines of the grid.
          backgroundColor: LINE_COLOR,
          gap: 1,
        }}
      />
    </TableColumnSyncProvider>
  </CustomScrollView>
);

export const TBodyRenderer: CustomBlockRenderer = (props) => <Styled {...props} over={{ gap: 1 }} />;

export const TRRenderer: CustomBlockRenderer = (props) => (
  <Styled {...props} over={{ flexDirection: 'row', gap: 1 }} />
);

function TableCellWrapper({ backgroundColor, ...props }: BlockProps & { backgroundColor: string }) {
  const columns = use(TableColumnSyncContext);
  const over: ViewStyle = { padding: 8, justifyContent: 'center', backgroundColor };
  return columns ? (
    <SyncedCell {...props} over={over} columns={columns} />
  ) : (
    <Styled {...props} over={over} />
  );
}

function SyncedCell({
  columns,
  over,
  ...props
}: BlockProps & { over: ViewStyle; columns: StoreApi<ColumnWidths> }) {
  const { tnode } = props;
  const [column] = useState(() => tnode.parent?.children.indexOf(tnode) ?? -1);
  const minWidth = useStore(columns, ({ widths }) => widths[column]);
  return (
    <Styled
      {...props}
      over={{ ...over, minWidth, maxWidth: MAX_CELL_WIDTH }}
      viewProps={{
        ...props.viewProps,
        // In a browser a cell can grow later, when its font has come.
        onLayout: ({ nativeEvent }) =>
          // A text that gets a hair less than it measured wraps.
          columns.getState().report(column, Math.ceil(nativeEvent.layout.width)),
      }}
    />
  );
}

export const THRenderer: CustomBlockRenderer = (props) => (
  <TableCellWrapper {...props} backgroundColor="#F2F2F2" />
);

export const TDRenderer: CustomBlockRenderer = (props) => (
  <TableCellWrapper {...props} backgroundColor="#FFFFFF" />
);
