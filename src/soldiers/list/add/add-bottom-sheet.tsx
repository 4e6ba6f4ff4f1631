/*
 * Offers two ways to register a soldier in a bottom sheet: copying a profile, which leads to a
 * second sheet, and entering the details by hand, which leads to the creation screen. The parent
 * holds the ref of the first sheet, while the second is opened from here. The copy row closes the
 * sheet first and then goes on; the manual row leaves it open until its hook reports back through
 * onOpened.
 */
import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import CopyIcon from 'lucide-react-native/icons/copy';
import PencilIcon from 'lucide-react-native/icons/pencil';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { type Glyph, Icon } from '@/design/icon';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetHeader,
  BottomSheetHeaderCloseButton,
  BottomSheetHeaderText,
  useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { useDismissThen } from '@/design/sheet/use-dismiss-then';
import { Spinner } from '@/design/spinner';
import { Text } from '@/design/text/text';

import { CopySoldierBottomSheet } from './copy-soldier-bottom-sheet';
import { useNavigateToSoldierCreation } from './use-navigate-to-soldier-creation';

/** A fan's two ways to a soldier. */
export function AddBottomSheetContainer({ ref }: { ref: ReturnType<typeof useBottomSheetRef> }) {
  const { t } = useTranslation();
  // Added to the margin under the rows so that the last one clears the system area: an inset of 34
  // gives 58.
  const { bottom } = useSafeAreaInsets();
  // The copy sheet is drawn beside the first sheet and not within it, so it doesn't depend on the
  // content of a sheet that is being closed.
  const copyRef = useBottomSheetRef();
  // The two belong together: onDismiss has to be given to the same sheet whose ref the hook
  // receives, since that is how the hook learns that the sheet has closed and the next step may
  // run.
  const { dismissThen, onDismiss } = useDismissThen(ref);
  return (
    <>
      <BottomSheet ref={ref} opacity={0.4} onDismiss={onDismiss}>
        <BottomSheetView>
          <BottomSheetHeader>
            <BottomSheetHeaderText>{t('군인 등록하기')}</BottomSheetHeaderText>
            <BottomSheetHeaderCloseButton />
          </BottomSheetHeader>
          <BottomSheetBody className="gap-2 py-5" style={{ marginBottom: bottom + 24 }}>
            <ListItem
              icon={CopyIcon}
              title={t('군인프로필 복사')}
              description={t('샐럽의 프로필을 복사할 수 있어요.')}
              onPress={() => dismissThen(() => copyRef.current?.present())}
            />
            <ManualListItemContainer onOpened={() => ref.current?.dismiss()} />
          </BottomSheetBody>
        </BottomSheetView>
      </BottomSheet>
      <CopySoldierBottomSheet ref={copyRef} />
    </>
  );
}

/** Only this row waits for an ad, which begins to load when the sheet opens. */
function ManualListItemContainer({ onOpened }: { onOpened: () => void }) {
  const { t } = useTranslation();
  // The hook is called in this child and not in the container, so it starts with the content of
  // the sheet and its loading state redraws this row alone. It also gets onOpened, so the sheet
  // isn't closed by the press itself.
  const { navigate, isLoading } = useNavigateToSoldierCreation(onOpened);
  return (
    <ListItem
      icon={PencilIcon}
      title={t('직접 등록하기')}
      description={t('내 군인 정보를 등록할 수 있어요.')}
      isLoading={isLoading}
      onPress={navigate}
    />
  );
}

interface ListItemProps {
  icon: Glyph;
  title: string;
  description: string;
  /**
   * Puts a spinner in place of the arrow and marks the row as busy for assistive technology;
   * onPress stays connected meanwhile. The copy row has nothing to wait for and leaves it out.
   */
  isLoading?: boolean;
  onPress: () => void;
}

/**
 * The text column takes the free width between the icons, so the arrow and the spinner that
 * replaces it both sit at the right edge.
 */
function ListItem({ icon, title, description, isLoading = false, onPress }: ListItemProps) {
  return (
    <Pressable
      role="button"
      aria-busy={isLoading}
      onPress={onPress}
      className="h-16 flex-row items-center gap-3 px-4 active:bg-semantic-fill-interactive-quaternary"
    >
      <Icon as={icon} />
      <View className="flex-1">
        <Text className="font-semibold text-title3">{title}</Text>
        <Text className="text-label2 text-semantic-text-alternative">{description}</Text>
      </View>
      {isLoading ? (
        <Spinner size="small" />
      ) : (
        <Icon as={ChevronRightIcon} className="size-5 text-semantic-icon-alternative" />
      )}
    </Pressable>
  );
}
