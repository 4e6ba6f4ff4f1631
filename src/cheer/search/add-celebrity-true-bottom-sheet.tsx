/*
 * Puts the celebrity search into a bottom sheet. The keyword field in the header and the result
 * list share the keyword store and the form placed around them, so typing in one can steer the
 * other.
 */
import { usePathname } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Keyboard, View } from 'react-native';

import {
  TRUE_BOTTOM_SHEET_CENTER_HEADER_HEIGHT,
  TrueBottomSheet,
  TrueBottomSheetHeader,
  TrueBottomSheetHeaderCloseButtonGesture,
  TrueBottomSheetHeaderText,
} from '@/design/sheet/true-bottom-sheet';
import { AlertDialogAndToast } from '@/design/toast/alert-dialog-and-toast';
import { SearchKeywordStoreProvider } from '@/frame/search/search-keyword-store';

import {
  AddCelebrityTrueBottomSheetRefContext,
  useAddCelebrityTrueBottomSheetRefContext,
} from './add-celebrity-ref';
import {
  KEYWORD_FORM_FIELD_HEIGHT,
  KeywordFormField,
  SearchCelebrityFormProvider,
} from './keyword-form-field';
import { SearchCelebrityListFetcher } from './search-celebrity-list';

/**
 * The header lies over the list, so the list is told this height to keep its first rows clear.
 * Messages inside the sheet start 4 below it.
 */
export const ADD_CELEBRITY_TRUE_BOTTOM_SHEET_HEADER_HEIGHT =
  TRUE_BOTTOM_SHEET_CENTER_HEADER_HEIGHT + KEYWORD_FORM_FIELD_HEIGHT;

/** Lets the user find celebrities and mark them as favourites. The ref's provider stands around it. */
export function AddCelebrityTrueBottomSheet() {
  const sheetRef = useAddCelebrityTrueBottomSheetRefContext();
  // At home the sheet closes after each choice, and the app's own host tells how it went.
  const isAtHome = usePathname() === '/';
  // The ref is provided again inside, so the content can close the very sheet it stands in. Away
  // from home the sheet brings its own host for messages.
  return (
    <TrueBottomSheet
      ref={sheetRef}
      detents={[0.6, 1]}
      scrollable
      onDetentChange={({ nativeEvent: { index } }) => {
        // Index 0 is the lower stop, 0.6 of the height; the keyboard would leave little of the
        // list visible there.
        if (index === 0) Keyboard.dismiss();
      }}
    >
      <AddCelebrityTrueBottomSheetRefContext value={sheetRef}>
        <SearchKeywordStoreProvider>
          <SearchCelebrityFormProvider>
            <SearchCelebrityListFetcher headerHeight={ADD_CELEBRITY_TRUE_BOTTOM_SHEET_HEADER_HEIGHT} />
            <AddCelebrityTrueBottomSheetHeader />
          </SearchCelebrityFormProvider>
        </SearchKeywordStoreProvider>
      </AddCelebrityTrueBottomSheetRefContext>
      {!isAtHome && (
        <AlertDialogAndToast position="top" topOffset={ADD_CELEBRITY_TRUE_BOTTOM_SHEET_HEADER_HEIGHT + 4} />
      )}
    </TrueBottomSheet>
  );
}

/**
 * Positioned absolutely and drawn after the list, so the rows scroll beneath it; its background
 * hides them.
 */
function AddCelebrityTrueBottomSheetHeader() {
  const { t } = useTranslation();
  return (
    <View className="absolute inset-x-0 top-0 bg-semantic-background-normal">
      <TrueBottomSheetHeader titlePosition="center">
        <TrueBottomSheetHeaderText>{t('셀럽 추가')}</TrueBottomSheetHeaderText>
        <TrueBottomSheetHeaderCloseButtonGesture />
      </TrueBottomSheetHeader>
      <KeywordFormField />
    </View>
  );
}
