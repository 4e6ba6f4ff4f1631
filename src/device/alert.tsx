import { Alert as PlatformAlert, type AlertButton, type AlertOptions } from 'react-native';

export type { AlertButton, AlertOptions };

/** The system's own alert, callable from anywhere. */
export const Alert = {
  alert: (title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) =>
    PlatformAlert.alert(title, message, buttons, options),
};

/** The phone draws its alerts itself. */
export function SystemAlertHost() {
  return null;
}
