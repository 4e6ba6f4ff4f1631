/*
 * Pins down how cn joins class lists and which of two clashing classes survives, including the
 * project's own type styles, fonts and colours.
 */
import { cn } from './cn';

// Order is part of many cases. A type style after leading-8 removes it, since a font size also
// sets the line height, while leading-8 after text-body1 keeps both. Likewise p-2 clears an
// earlier px-4, but a later px-4 only refines p-2. A named font counts as a family, so
// font-semibold stays beside the weight font-[400].
test.each<[lists: Parameters<typeof cn>, result: string]>([
  [[], ''],
  [[undefined, false, null, ''], ''],
  [['p-4', 'p-4'], 'p-4'],
  [['a  b', { 'flex-1 p-2': true, 'p-3': false, hidden: undefined }, 'p-1'], 'a b flex-1 p-1'],
  [
    ['font-regular text-body1 text-semantic-text-normal', 'font-semibold text-title1'],
    'text-semantic-text-normal font-semibold text-title1',
  ],
  [['text-body1', 'text-[18px]', 'leading-8'], 'text-[18px] leading-8'],
  [['leading-8', 'text-body1'], 'text-body1'],
  [['text-body1', 'leading-8'], 'text-body1 leading-8'],
  [['text-body1-reading', 'text-xs'], 'text-xs'],
  [['px-4', 'py-3', 'p-2'], 'p-2'],
  [['p-2', 'px-4'], 'p-2 px-4'],
  [['opacity-50', 'active:opacity-80'], 'opacity-50 active:opacity-80'],
  [['active:opacity-90', 'active:opacity-80'], 'active:opacity-80'],
  [['font-regular', 'font-handwriting'], 'font-handwriting'],
  [['font-semibold', 'font-[400]'], 'font-semibold font-[400]'],
  [['text-semantic-text-normal', 'text-calculator-point1Text'], 'text-calculator-point1Text'],
  [
    ['text-center text-[#616161]', 'text-[rgba(255,255,255,0.60)]'],
    'text-center text-[rgba(255,255,255,0.60)]',
  ],
  [
    ['border border-semantic-line-strong', 'border-[1.5px]', 'border-[#474747]'],
    'border-[1.5px] border-[#474747]',
  ],
  [
    ['border-b border-b-semantic-line-normal', 'border border-semantic-line-danger'],
    'border border-semantic-line-danger',
  ],
  [['rounded-t-xl rounded-ee-sm', 'rounded-none'], 'rounded-none'],
  [['visible', 'invisible opacity-50'], 'invisible opacity-50'],
  [['flex-1', 'flex-none shrink-0'], 'flex-none shrink-0'],
  [['top-2 bottom-1', 'inset-0'], 'inset-0'],
  [['bg-semantic-fill-primary', 'bg-newCalculator-main'], 'bg-newCalculator-main'],
])('%j makes %j', (lists, result) => {
  // Compares the exact string, so the order and spacing of the classes count too.
  expect(cn(...lists)).toBe(result);
});
