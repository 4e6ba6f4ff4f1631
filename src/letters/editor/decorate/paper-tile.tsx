/*
 * Lays out papers as pressable tiles of one size in a sideways row, used for fronts and backs
 * alike.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

/**
 * The row is 40 taller than a tile, which leaves 20 above and below the centred tiles.
 */
export const PAPERS_HEIGHT = 214;
const TILE = { width: 120, height: 174 };

/** A row of papers that scrolls sideways. */
export function PaperRow({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ height: PAPERS_HEIGHT }}
      contentContainerStyle={{ gap: 8, paddingHorizontal: 16, alignItems: 'center' }}
    >
      {children}
    </ScrollView>
  );
}

interface PaperTileProps {
  label: string;
  isSelected?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The selection border lies over the paper, so it does not shift the content, and it lets touches
 * through to the tile.
 */
export function PaperTile({ label, isSelected = false, onPress, children }: PaperTileProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-selected={isSelected}
      onPress={onPress}
      className="overflow-hidden rounded"
      style={TILE}
    >
      {children}
      {isSelected && (
        <View
          className="absolute inset-0 rounded border-2 border-semantic-line-primary"
          pointerEvents="none"
        />
      )}
    </Pressable>
  );
}
