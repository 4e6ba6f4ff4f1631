/*
 * Draws a soldier's row in the form that the mode asks for. The profile is built once and put
 * either into a radio button for the change mode or into a plain row with a trash button or drag
 * mark. A press only writes to the store of marked soldiers or of the chosen representative; the
 * header's bar later completes or cancels that.
 */
import MenuIcon from 'lucide-react-native/icons/menu';
import TrashIcon from 'lucide-react-native/icons/trash-2';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { cn } from '@/design/cn';
import { Icon } from '@/design/icon';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';
import { SoldierClassIcon } from '@/soldiers/status/soldier-class-icon';

import type { SoldierListRow } from './rows';
import { useDeletedSoldierStoreActions, useMode, useRepresentativeSoldierStoreActions } from './stores';

export function ListItem({ id, name, relationType, clsCode }: SoldierListRow) {
  const mode = useMode();
  const { changeRepresentativeSoldier } = useRepresentativeSoldierStoreActions();
  // The row keeps no state for the choice. Badge and radio follow relationType, so a press shows
  // only when the list hands down changed rows.
  const isRepresentative = relationType === 'representative';
  const profile = (
    <View className="flex-1 flex-row items-center gap-2">
      <View className="shrink flex-row items-center gap-1">
        <SoldierClassIcon clsCode={clsCode} className="size-5" />
        <Text numberOfLines={1} className="shrink font-medium text-label1">
          {name}
        </Text>
      </View>
      {isRepresentative && <Badge />}
    </View>
  );
  // Both forms take the same height and padding, so rows do not shift when the mode changes.
  const className = 'h-[72px] flex-row items-center gap-3 bg-semantic-static-white px-4';

  // Here the whole row is the target, and returning early leaves out both the trash button and the
  // drag mark.
  if (mode === 'change') {
    return (
      <Pressable
        role="radio"
        aria-checked={isRepresentative}
        onPress={() => changeRepresentativeSoldier(id)}
        className={className}
      >
        <Radio isSelected={isRepresentative} />
        {profile}
      </Pressable>
    );
  }
  // The representative gets neither control: it cannot be deleted, and the list's canMove refuses
  // to drag it. It is faded in the delete mode alone.
  return (
    <View className={cn(className, mode === 'delete' && isRepresentative && 'opacity-50')}>
      {profile}
      {!isRepresentative && (mode === 'delete' ? <DeleteButton id={id} name={name} /> : <DragMark />)}
    </View>
  );
}

function Badge() {
  const { t } = useTranslation();
  return (
    <View className="h-5 justify-center rounded bg-semantic-fill-primary px-1">
      <Text className="font-semibold text-caption1 text-semantic-text-inverse">{t('대표')}</Text>
    </View>
  );
}

/**
 * This is only the picture of a radio button; role and checked state sit on the row around it.
 */
function Radio({ isSelected }: { isSelected: boolean }) {
  return (
    <View
      className={cn(
        'size-5 items-center justify-center rounded-full',
        isSelected
          ? 'bg-semantic-fill-primary'
          : 'border-[1.5px] border-semantic-line-strong bg-semantic-static-white',
      )}
    >
      {isSelected && <View className="size-2 rounded-full bg-semantic-static-white" />}
    </View>
  );
}

/**
 * The soldier's name is part of the label, since a screen reader could not tell the rows' buttons
 * apart by the icon. Pressing sends no request, it only passes the id to the store.
 */
function DeleteButton({ id, name }: { id: number; name: string }) {
  const { t } = useTranslation();
  const { deleteSoldier } = useDeletedSoldierStoreActions();
  return (
    <SlopPressable
      role="button"
      aria-label={`${name} ${t('삭제')}`}
      hitSlop={10}
      onPress={() => deleteSoldier(id)}
    >
      <Icon as={TrashIcon} />
    </SlopPressable>
  );
}

/**
 * It has no handler of its own, as the sortable list around the rows does the dragging.
 */
const DragMark = () => (
  <View className="w-6 items-center">
    <Icon as={MenuIcon} strokeWidth={2.5} className="size-5 text-semantic-icon-assistive" />
  </View>
);
