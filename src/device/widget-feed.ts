import { applicationId } from 'expo-application';
import { NativeModules } from 'react-native';

/** Hands the home-screen widget its content. An app built without the widget has nobody to hand it to. */
export function setWidgetFeed(text: string) {
  const widgets = NativeModules['HomeWidgets'] as
    { setWidgetData: (text: string, packageId: string) => void } | undefined;
  if (applicationId) widgets?.setWidgetData(text, applicationId);
}
