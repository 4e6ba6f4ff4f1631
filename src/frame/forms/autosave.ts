/** How long a person pauses before what they typed is kept. */
const PAUSE = 1000;

/** Hands on what is being written: after a pause, or at once when its screen goes. */
export function createAutosave<Values>(keep: (values: Values) => void) {
  let unsaved: { values: Values } | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function keepUnsaved() {
    clearTimeout(timer);
    const last = unsaved;
    unsaved = undefined;
    if (last) keep(last.values);
  }
  return {
    change(values: Values) {
      clearTimeout(timer);
      unsaved = { values };
      timer = setTimeout(keepUnsaved, PAUSE);
    },
    /** Drops what the pause still holds back. */
    cancel() {
      clearTimeout(timer);
      unsaved = undefined;
    },
    /** Keeps what the pause still holds back. */
    keepUnsaved,
  };
}
