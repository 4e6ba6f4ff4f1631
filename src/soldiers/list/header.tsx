/*
 * Draws the bar above the soldier list and moves the list between its modes. A table gives one bar
 * for each mode: the default one offers the ways into editing, the other two finish or cancel it.
 * The editing bars and the rows meet in shared stores, which the rows write to and the bars reset
 * on cancelling. Completion goes to the deletion with its undo toast or to the mutation for the
 * representative.
 */
import StarIcon from 'lucide-react-native/icons/star';
import TrashIcon from 'lucide-react-native/icons/trash-2';
import { useTranslation } from 'react-i18next';

import { EditingBar } from '@/design/app-bar/editing-bar';
import { SubAppBarIcon, SubAppBarIconButton } from '@/design/app-bar/sub-app-bar';
import { cn } from '@/design/cn';
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuItemText,
  DropdownMenuTrigger,
} from '@/design/dropdown-menu';
import { type Glyph, Icon } from '@/design/icon';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { Toast } from '@/design/toast/toast';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { useShouldHideV480Features } from '@/frame/tabs/use-should-hide-v480-features';

import { useCompleteDeletion } from './deletion';
import { AT_LEAST_TWO_TEXT, useUpdateToRepresentativeSoldierMutation } from './order-mutations';
import {
  useDataContext,
  useDeletedSoldierStoreActions,
  useHasMarkedSoldiers,
  useIsRepresentativeChanged,
  useMode,
  useModeStoreActions,
  useRepresentativeSoldierId,
  useRepresentativeSoldierStoreActions,
  useSoldierListContext,
} from './stores';

/**
 * The header indexes this table without a fallback, so a new mode needs an entry here.
 */
const bars = { default: DefaultMode, delete: DeleteMode, change: ChangeMode };

export function HeaderContainer() {
  // Each mode has its own component type, so a change of mode unmounts the old bar, and the hooks
  // of different bars never mix.
  const Bar = bars[useMode()];
  return <Bar />;
}

function DefaultMode() {
  const { t } = useTranslation();
  const { canHaveRepresentative } = useDataContext().user;
  const isChangeHidden = useShouldHideV480Features();
  // The menu appears only if a representative is possible and the feature is not hidden. Otherwise
  // deletion is the one thing to edit, and its button enters that mode directly.
  return (
    <PushedAppBar title={t('군인 목록')}>
      {canHaveRepresentative && !isChangeHidden ? <EditButton /> : <DeleteButton />}
    </PushedAppBar>
  );
}

function DeleteButton() {
  const { t } = useTranslation();
  const { setMode } = useModeStoreActions();
  return (
    <SubAppBarIconButton
      aria-label={t('군인 삭제')}
      isDisabled={useSoldierListContext().length === 0}
      onPress={() => setMode('delete')}
    >
      <SubAppBarIcon as={TrashIcon} />
    </SubAppBarIconButton>
  );
}

/** With fewer than two soldiers there is nothing that could be deleted or chosen. */
function EditButton() {
  const { t } = useTranslation();
  const { length } = useSoldierListContext();
  const { setMode } = useModeStoreActions();
  // The label is dimmed at zero soldiers only. With one it looks active, since a press then has an
  // answer.
  const label = (
    <Text className={cn('text-body1', length === 0 ? 'text-semantic-text-disable' : 'font-medium')}>
      {t('편집')}
    </Text>
  );
  // The count decides among three cases: 0 disables the button, 1 lets it explain that two are
  // needed, and 2 or more open the menu.
  if (length < 2) {
    return (
      <SlopPressable
        role="button"
        hitSlop={12}
        disabled={length === 0}
        onPress={() => AlertDialog.warning({ title: t(AT_LEAST_TWO_TEXT) })}
      >
        {label}
      </SlopPressable>
    );
  }
  return (
    <DropdownMenu>
      <DropdownMenuTrigger hitSlop={12}>{label}</DropdownMenuTrigger>
      <DropdownMenuContent align="end" sideOffset={12} className="w-[180px]">
        <MenuItem title={t('군인 삭제')} icon={TrashIcon} onPress={() => setMode('delete')} />
        <MenuItem title={t('대표 변경')} icon={StarIcon} onPress={() => setMode('change')} />
      </DropdownMenuContent>
    </DropdownMenu>
  );
}

function MenuItem({ title, icon, onPress }: { title: string; icon: Glyph; onPress: () => void }) {
  return (
    <DropdownMenuItem className="h-12 flex-row items-center py-0" onPress={onPress}>
      <DropdownMenuItemText className="flex-1 text-label1">{title}</DropdownMenuItemText>
      <Icon as={icon} className="size-5 text-semantic-icon-alternative" />
    </DropdownMenuItem>
  );
}

function DeleteMode() {
  const { t } = useTranslation();
  const { setMode } = useModeStoreActions();
  const { reset } = useDeletedSoldierStoreActions();
  // This sets the mode itself, which unmounts the bar; the toast's callbacks live on in their
  // closures and can still send or undo the deletion.
  const completeDeletion = useCompleteDeletion();
  // Resetting drops the marks, so the next visit to this mode does not begin with old ones.
  const cancel = () => {
    setMode('default');
    reset();
  };
  return (
    <EditingBar
      title={t('삭제')}
      onCancel={cancel}
      isActive={useHasMarkedSoldiers()}
      onComplete={completeDeletion}
    />
  );
}

function ChangeMode() {
  const { t } = useTranslation();
  const { setMode } = useModeStoreActions();
  const { reset } = useRepresentativeSoldierStoreActions();
  const representativeSoldierId = useRepresentativeSoldierId();
  const updateToRepresentativeSoldier = useUpdateToRepresentativeSoldierMutation();
  const cancel = () => {
    reset();
    setMode('default');
  };
  // The success is told and the mode left before the request is sent. If the request fails, the
  // mutation's hook resets the choice and reports the error.
  const complete = () => {
    // Without an id there is nothing to send, and the mode stays as it is.
    if (representativeSoldierId === null) return;
    Toast.show({ description: t('대표가 변경됐어요.') });
    setMode('default');
    // The toast comes a turn later. Without a network the failure would be told before it, and covered by it.
    setTimeout(() => void updateToRepresentativeSoldier(representativeSoldierId));
  };
  return (
    <EditingBar
      title={t('대표 변경')}
      onCancel={cancel}
      isActive={useIsRepresentativeChanged()}
      onComplete={complete}
    />
  );
}
