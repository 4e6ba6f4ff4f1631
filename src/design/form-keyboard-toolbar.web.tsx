/** A browser's keyboard has its own. */
export const FormKeyboardToolbar = (_: { doneText: string }) => null;
