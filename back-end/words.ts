import { invalidInput, refusal } from './refusals';

const PROHIBITED_WORDS = ['불법도박', '대리입대', '금칙어'];

/** The app sets no limit to what people write, but everybody's phone loads it. */
const MAX_LENGTH = 50_000;

export function refuseLongTexts(texts: string[]): void {
  if (texts.some(({ length }) => length > MAX_LENGTH)) {
    throw invalidInput(`A text has up to ${MAX_LENGTH} characters.`);
  }
}

/** Refuses texts that other people would see if they are too long or hold one of the words. The app shows the words from the error. */
export function refuseProhibitedWords(texts: string[], words = PROHIBITED_WORDS): void {
  refuseLongTexts(texts);
  const found = words.filter((word) => texts.some((text) => text.includes(word)));
  if (found.length === 0) return;
  throw refusal('PROHIBITED_WORD_DETECTED_ERROR', 'The text holds prohibited words.', found);
}
