/*
 * Checks that a screen reader finds only the topmost of several stacked layers: screen, sheets and
 * dialog. One tree holds them all, readTexts gathers the texts not hidden from Android's reader,
 * and the test opens and closes layers in turn. The steps build on each other, as sheets presented
 * earlier stay open under the later ones.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { PortalHost } from '@rn-primitives/portal';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { AppBar } from '../app-bar/app-bar';
import { Dialog, DialogContent } from '../dialog';
import { ModalBackground } from '../modal/modal-scope';
import { BottomSheet, createBottomSheetRef } from './bottom-sheet';
import { SheetHost } from './sheet-host';
import { SHEET_LAYER } from './sheet-layer';

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock". It is read at each call, so a new value shows at the next render.
 */
let mockIsFocused = true;
jest.mock('expo-router', () => ({ useIsFocused: () => mockIsFocused }));

/** The first sheet also loads the library's parts. */
const patience = { timeout: 30_000 };

type Drawn = ReturnType<typeof screen.toJSON> | string;

/** What Android's screen reader comes to. It knows nothing of `accessibilityViewIsModal`, which the usual queries heed. */
function readTexts(drawn: Drawn = screen.toJSON()): string[] {
  // Children are strings or elements, and the root may also be an array or null; null ends as an
  // empty list.
  if (typeof drawn === 'string') return [drawn];
  if (Array.isArray(drawn)) return drawn.flatMap((child) => readTexts(child));
  // This value hides the whole branch, so the walk stops here and doesn't look at the children.
  if (drawn?.props['importantForAccessibility'] === 'no-hide-descendants') return [];
  return drawn?.children?.flatMap((child) => readTexts(child)) ?? [];
}

test('only the topmost layer is read out, wherever its sheet is drawn', async () => {
  // `own` stands in a SheetHost and is drawn by its provider; `shared` has none and goes through
  // the portal to the SHEET_LAYER host.
  const own = createBottomSheetRef();
  const shared = createBottomSheetRef();
  // A function, because React skips a rerender with the very same element, and the changed focus
  // would go unread.
  const app = (isAsking: boolean) => (
    <>
      <ModalBackground>
        <AppBar>
          <Text>bar</Text>
        </AppBar>
        <SheetHost>
          <Text>screen</Text>
          <BottomSheet ref={own}>
            <BottomSheetView>
              <Text>own sheet</Text>
            </BottomSheetView>
          </BottomSheet>
        </SheetHost>
        <BottomSheet ref={shared}>
          <BottomSheetView>
            <Text>shared sheet</Text>
          </BottomSheetView>
        </BottomSheet>
        <Dialog open={isAsking}>
          <DialogContent>
            <Text>dialog</Text>
          </DialogContent>
        </Dialog>
      </ModalBackground>
      <PortalHost name={SHEET_LAYER} />
      <PortalHost />
    </>
  );
  render(app(false));
  expect(readTexts()).toEqual(['bar', 'screen']);

  act(() => own.current?.present());
  await waitFor(() => expect(readTexts()).toEqual(['own sheet']), patience);
  // Another screen, which a notification opened, must not be silent.
  mockIsFocused = false;
  screen.rerender(app(false));
  // Only the bar matters here, so the other texts are left open.
  expect(readTexts()).toContain('bar');
  mockIsFocused = true;
  screen.rerender(app(false));
  expect(readTexts()).toEqual(['own sheet']);

  act(() => shared.current?.present());
  await waitFor(() => expect(readTexts()).toEqual(['shared sheet']), patience);
  // The dialog comes with the render itself, so nothing has to be waited for.
  screen.rerender(app(true));
  expect(readTexts()).toEqual(['dialog']);
  // Reading must fall back to the layer just below, not to the screen.
  screen.rerender(app(false));
  expect(readTexts()).toEqual(['shared sheet']);
});
