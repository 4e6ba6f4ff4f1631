import { createContext, use, useEffect, useState } from 'react';

/** True in sheets and dialogs: what their screen hands down arrives there a turn late. */
export const IsLateContext = createContext(false);

/** Longer than any turn: what hasn't come back by then was refused. */
const PATIENCE = 300;

interface Typing {
  text: string | undefined;
  /** The last value from outside. */
  value: string | undefined;
  /** Reported texts that haven't come back as the value yet. */
  underway: (string | undefined)[];
}

const settledAt = (value: string | undefined): Typing => ({ text: value, value, underway: [] });

/**
 * The text that an input shows. Where the value arrives late, the input would be set back to the
 * text before the last letter, which tears syllables apart that are still being composed.
 */
export function useTypedText(value: string | undefined, onChange: ((text: string) => void) | undefined) {
  const isLate = use(IsLateContext);
  const [typing, setTyping] = useState(() => settledAt(value));
  const { text, underway } = typing;

  if (value !== typing.value) {
    const returned = underway.indexOf(value);
    setTyping(returned < 0 ? settledAt(value) : { text, value, underway: underway.slice(returned + 1) });
  }

  useEffect(() => {
    if (underway.length === 0) return;
    const timer = setTimeout(() => setTyping((latest) => settledAt(latest.value)), PATIENCE);
    return () => clearTimeout(timer);
  }, [underway]);

  if (!isLate || value === undefined) return { value, onChangeText: onChange };
  return {
    value: text,
    onChangeText: (next: string) => {
      setTyping((latest) => ({ ...latest, text: next, underway: [...latest.underway, next] }));
      onChange?.(next);
    },
  };
}
