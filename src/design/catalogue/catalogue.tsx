/*
 * Puts the sample sections on one scrolling page, inside the providers and overlay hosts that the
 * controls rely on. The first import is there for its side effect alone. The i18next instance is
 * set up when the module loads, and initAsync false finishes that at once, so texts are ready for
 * the first render. Both separators are off because the keys are whole sentences: a dot or a colon
 * in one would otherwise be read as a path or a namespace.
 */
import '../tokens/interop';

import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { PortalHost } from '@rn-primitives/portal';
import { createInstance } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { SystemAlertHost } from '@/device/alert';

import { SHEET_LAYER } from '../sheet/sheet-layer';
import { SafeAreaViewFixed } from '../safe-area-view-fixed';
import { CustomScrollView } from '../scroll/custom-scroll-view';
import { Text } from '../text/text';
import { AlertDialogAndToast } from '../toast/alert-dialog-and-toast';
import { ArtSection } from './art-section';
import { ButtonsSection } from './buttons-section';
import { InputsSection } from './inputs-section';
import { OverlaysSection } from './overlays-section';

// No translations: every text shows as its key, which is the Korean text.
void createInstance()
  .use(initReactI18next)
  .init({ lng: 'ko', resources: {}, keySeparator: false, nsSeparator: false, initAsync: false });

/** Every control of the app in its variants and states, to look at and to press. */
export function Catalogue() {
  // Gesture controls work only below GestureHandlerRootView, so the hosts sit inside it too. Among
  // siblings the later one is painted on top, which makes the order of the hosts the order of the
  // layers: the page, the sheets, the dialogs and toasts, the unnamed portal host, then the system
  // alerts. Moving a host changes what covers what. With keyboardShouldPersistTaps set to
  // 'handled', a tap on a control reaches it while the keyboard is open instead of only closing
  // the keyboard.
  return (
    <SafeAreaProvider>
      <KeyboardProvider statusBarTranslucent>
        <GestureHandlerRootView className="flex-1">
          <ActionSheetProvider>
            <SafeAreaViewFixed className="bg-semantic-background-normal">
              <CustomScrollView contentContainerClassName="gap-8 py-4" keyboardShouldPersistTaps="handled">
                <Text role="heading" className="px-4 font-bold text-headline1">
                  모든 컨트롤
                </Text>
                <ButtonsSection />
                <OverlaysSection />
                <InputsSection />
                <ArtSection />
              </CustomScrollView>
            </SafeAreaViewFixed>
          </ActionSheetProvider>
          <PortalHost name={SHEET_LAYER} />
          <AlertDialogAndToast />
          <PortalHost />
          <SystemAlertHost />
        </GestureHandlerRootView>
      </KeyboardProvider>
    </SafeAreaProvider>
  );
}
