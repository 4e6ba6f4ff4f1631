/*
 * Draws the row that starts adding a soldier and picks what a press does from the user's type. A
 * fan gets a sheet that is mounted beside the button and presented through a ref; anybody else
 * goes through the creation hook, whose loading flag turns the plus into a spinner. Both ways
 * share one button that knows nothing of the choice.
 */
import PlusIcon from 'lucide-react-native/icons/plus';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { Icon } from '@/design/icon';
import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { Spinner } from '@/design/spinner';
import { Text } from '@/design/text/text';
import { UserTypeCode } from '@/soldiers/records/user-type';

import { useDataContext, useMode } from '../stores';

import { AddBottomSheetContainer } from './add-bottom-sheet';
import { useNavigateToSoldierCreation } from './use-navigate-to-soldier-creation';

/** The list's last row. */
export function AddButtonContainer() {
  const { userType } = useDataContext().user;
  // Both hooks of this component run before this return, and those of the two ways live in child
  // components, so a change of mode never alters the order of hooks.
  if (useMode() !== 'default') return null;
  return userType === UserTypeCode.FAN ? <FanContainer /> : <NonFanContainer />;
}

function FanContainer() {
  const ref = useBottomSheetRef();
  return (
    <>
      <AddButton onPress={() => ref.current?.present()} />
      <AddBottomSheetContainer ref={ref} />
    </>
  );
}

function NonFanContainer() {
  const { navigate, isLoading } = useNavigateToSoldierCreation();
  return <AddButton isLoading={isLoading} onPress={navigate} />;
}

/**
 * While loading, the button is disabled as well as marked busy, so a second press cannot call
 * onPress again.
 */
function AddButton({ isLoading = false, onPress }: { isLoading?: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      aria-busy={isLoading}
      disabled={isLoading}
      onPress={onPress}
      className="h-[72px] flex-row items-center gap-3 px-4 active:bg-semantic-fill-interactive-quaternary"
    >
      <View className="size-7 items-center justify-center">
        {isLoading ? (
          <Spinner />
        ) : (
          <View className="size-7 items-center justify-center rounded-lg bg-semantic-fill-interactive-tertiary">
            <Icon as={PlusIcon} strokeWidth={2.5} className="size-4 text-semantic-icon-neutral" />
          </View>
        )}
      </View>
      <Text className="font-semibold text-body1">{t('군인 등록하기')}</Text>
    </Pressable>
  );
}
