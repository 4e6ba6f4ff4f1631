/** Where a keyword is looked for. */
export const SearchType = { '글+제목': 'all', 제목: 'title' } as const;
export type SearchType = (typeof SearchType)[keyof typeof SearchType];

export const SearchTypeLabelMap: Record<SearchType, string> = { all: '글+제목', title: '제목' };
