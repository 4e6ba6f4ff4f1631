/** Without Korean letters: a particle often follows an address without a space. */
const ADDRESS = /\b(?:https?:\/\/|www\.)[\w\-.~:/?#[\]@!$&'()*+,;=%]+/gi;
const SENTENCE_END = /[.,:;!?'*]+$/;

/** A bracket that opened before the address isn't part of it, nor is the end of the sentence. */
function trimAddress(address: string): string {
  const trimmed = address.replace(SENTENCE_END, '');
  const isUnopened = /[)\]]$/.test(trimmed) && !/[([]/.test(trimmed);
  return isUnopened ? trimAddress(trimmed.slice(0, -1)) : trimmed;
}

interface Piece {
  text: string;
  /** Given for a web address. */
  url?: string;
}

/** Cuts a text into its web addresses and what lies between them. */
export function splitLinks(text: string): Piece[] {
  const pieces: Piece[] = [];
  let end = 0;
  for (const { 0: match, index } of text.matchAll(ADDRESS)) {
    const address = trimAddress(match);
    if (!/\w\.\w|\/\/\w/.test(address)) continue;
    if (index > end) pieces.push({ text: text.slice(end, index) });
    pieces.push({ text: address, url: /^www\./i.test(address) ? `https://${address}` : address });
    end = index + address.length;
  }
  if (end < text.length) pieces.push({ text: text.slice(end) });
  return pieces;
}
