/*
 * Keeps only the latest text in `standIns`; each call replaces the one before.
 */
import { standIns } from './browser-stand-ins';

export function setWidgetFeed(text: string) {
  standIns.widgetFeed = text;
}
