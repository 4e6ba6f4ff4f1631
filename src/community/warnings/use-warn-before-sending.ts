import { Keyboard } from 'react-native';

import { useActions } from './warning-word-store';
import { warningWordValidator } from './warning-word-validator';

/** Sends at once, or first opens the warning dialog, whose own button then sends. */
export function useWarnBeforeSending(send: () => void) {
  const { open } = useActions();
  return (checked: Parameters<typeof warningWordValidator.checkWarningWords>[0]) => {
    Keyboard.dismiss();
    const check = warningWordValidator.checkWarningWords(checked);
    if (check.isValid) send();
    else open(check.warningWords);
  };
}
