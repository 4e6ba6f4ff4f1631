/*
 * Draws in the page the alerts that a phone's system would draw. `Alert.alert` can be called
 * outside React: it adds to a queue in a store, and the host, which must be mounted, shows the
 * first as a modal dialog. A button, Escape, a press beside the dialog and the browser's "back"
 * all end in `close`, which takes the alert off the queue and so brings up the next.
 */
import { useId, useLayoutEffect, useRef } from 'react';
import { type AlertButton, type AlertOptions, Pressable, Text, View } from 'react-native';
import { create } from 'zustand';

import { useBrowserBack } from './use-browser-back';

export type { AlertButton, AlertOptions };

interface SystemAlert {
  title: string;
  message: string | undefined;
  buttons: AlertButton[];
  options: AlertOptions;
}

/** Alerts wait for one another; the first is on screen. */
const useAlerts = create<SystemAlert[]>(() => []);
/**
 * A number for each alert serves as its React key: the next alert gets a dialog of its own, and
 * the effect that opens it runs again. Two alerts with the same text stay apart too.
 */
const keys = new WeakMap<SystemAlert, number>();
let lastKey = 0;

export const Alert = {
  alert(title: string, message?: string, buttons: AlertButton[] = [], options: AlertOptions = {}) {
    // Without buttons there is a single empty one, which reads "OK" and does nothing but close.
    const alert = { title, message, buttons: buttons.length > 0 ? buttons : [{}], options };
    keys.set(alert, ++lastKey);
    useAlerts.setState((alerts) => [...alerts, alert], true);
  },
};

/** Draws the alerts that a phone's system would draw. */
export function SystemAlertHost() {
  const alert = useAlerts((alerts) => alerts[0]);
  return alert ? <AlertView key={keys.get(alert)} alert={alert} /> : null;
}

const buttonColors = {
  default: 'text-semantic-text-primary-strong',
  cancel: 'text-semantic-text-neutral',
  destructive: 'text-semantic-text-danger-strong',
};

function AlertView({ alert: { title, message, buttons, options } }: { alert: SystemAlert }) {
  const id = useId();
  const dialog = useRef<HTMLDialogElement>(null);

  useLayoutEffect(() => {
    const element = dialog.current;
    element?.showModal();
    // Only an orderly close gives the focus back.
    return () => element?.close();
  }, []);

  // Takes off the first of the queue, which is this alert, as no other is drawn. The report comes
  // last, so that an error in it leaves no alert standing.
  const close = (report?: () => void) => {
    useAlerts.setState((alerts) => alerts.slice(1), true);
    report?.();
  };
  // For Escape and a press on the backdrop, which has the dialog itself as its target. Unless
  // `cancelable` is set, nothing happens.
  const dismiss = () => {
    if (options.cancelable) close(options.onDismiss);
  };
  // With a lone "OK" that has no `onPress`, "back" closes even an alert that isn't cancelable;
  // with two buttons that both act, it stays.
  useBrowserBack(() => {
    // The next "back" can't be held: the alert would stand over another screen. It stays only if every button acts.
    if (options.cancelable || buttons.some(({ onPress }) => !onPress)) close(options.onDismiss);
  });

  return (
    <dialog
      ref={dialog}
      role="alertdialog"
      aria-labelledby={`${id}title`}
      aria-describedby={message ? `${id}message` : undefined}
      className="w-[calc(100%-80px)] max-w-[320px] rounded bg-semantic-background-normal p-0 backdrop:bg-[#00000080]"
      onCancel={(event) => {
        // The browser would close the dialog by itself while the alert still stood in the queue.
        event.preventDefault();
        dismiss();
      }}
      // At the second Escape some browsers close even what says no.
      onClose={(event) => event.currentTarget.isConnected && event.currentTarget.showModal()}
      onClick={(event) => event.target === event.currentTarget && dismiss()}
    >
      <View className="px-6 pb-2 pt-5">
        <Text id={`${id}title`} className="font-semibold text-title1 text-semantic-text-normal">
          {title}
        </Text>
        {!!message && (
          <Text id={`${id}message`} className="pt-2 font-regular text-body1 text-semantic-text-neutral">
            {message}
          </Text>
        )}
        <View className="-mr-3 flex-row flex-wrap justify-end gap-1 pt-4">
          {buttons.map((button, index) => (
            <Pressable
              key={index}
              role="button"
              onPress={() => close(button.onPress)}
              className="h-12 min-w-[64px] items-center justify-center rounded px-3 active:bg-semantic-fill-interactive-quaternary"
            >
              <Text className={`font-semibold text-label2 ${buttonColors[button.style ?? 'default']}`}>
                {button.text ?? 'OK'}
              </Text>
            </Pressable>
          ))}
        </View>
      </View>
    </dialog>
  );
}
