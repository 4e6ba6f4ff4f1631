import { extendTailwindMerge } from 'tailwind-merge';

import { fontFamilies, typeStyles } from './tokens/typography';

type ClassList = string | false | null | undefined | Record<string, boolean | undefined>;

// Without this the merger takes text-body1 for a colour and font-bold for a weight.
const merge = extendTailwindMerge({
  override: {
    classGroups: {
      'font-family': [{ font: [...Object.keys(fontFamilies), (value: string) => /^\[[^\d]/.test(value)] }],
      'font-weight': [{ font: [(value: string) => /^\[\d/.test(value)] }],
    },
  },
  extend: { classGroups: { 'font-size': [{ text: Object.keys(typeStyles) }] } },
});

const flatten = (list: ClassList) =>
  list && typeof list === 'object' ? Object.keys(list).filter((name) => list[name]) : list;

/** Joins class lists; of two classes that set the same thing the later one stays. */
export function cn(...lists: ClassList[]): string {
  return merge(lists.map(flatten));
}
