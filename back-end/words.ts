import { refusal } from './refusals';

const PROHIBITED_WORDS = ['불법도박', '대리입대', '금칙어'];

/** Refuses texts that other people would see if they hold one of the words. The app shows the words from the error. */
export function refuseProhibitedWords(texts: string[], words = PROHIBITED_WORDS): void {
  const found = words.filter((word) => texts.some((text) => text.includes(word)));
  if (found.length === 0) return;
  throw refusal('PROHIBITED_WORD_DETECTED_ERROR', 'The text holds prohibited words.', found);
}
