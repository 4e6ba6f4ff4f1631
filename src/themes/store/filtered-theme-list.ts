const RANKS: Record<string, number> = { HOT: 1, NEW: 2 };

/** Nobody can buy an expired theme, but its owner keeps it. */
export const isThemeShown = ({ isExpired, isPurchased }: { isExpired: boolean; isPurchased: boolean }) =>
  !isExpired || isPurchased;

const rankOf = ({ status }: { status: string | null }) => RANKS[status ?? ''] ?? 3;

/** Hot themes first, then new ones; otherwise the order stays. */
export const sortThemes = <Theme extends { status: string | null }>(themes: readonly Theme[]) =>
  [...themes].sort((a, b) => rankOf(a) - rankOf(b));
