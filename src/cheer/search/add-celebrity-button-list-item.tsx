/*
 * Draws the row that invites the user to add a celebrity: a plus icon, a label and, on request, a
 * divider.
 */
import PlusIcon from 'lucide-react-native/icons/plus';
import { useTranslation } from 'react-i18next';

import { cn } from '@/design/cn';
import { Icon } from '@/design/icon';
import { Text } from '@/design/text/text';

import { CelebrityListItemContainer, CelebrityListItemDivider } from '../celebrity-list-item';

/**
 * `isDisabled` changes the colours of icon and text and nothing else. No press is handled here, so
 * the element around it has to be disabled separately.
 */
interface AddCelebrityButtonListItemProps {
  isDivider?: boolean;
  isDisabled?: boolean;
}

/** Only the look: what presents the sheet stands around it. */
export function AddCelebrityButtonListItem({
  isDivider = false,
  isDisabled = false,
}: AddCelebrityButtonListItemProps) {
  const { t } = useTranslation();
  return (
    <CelebrityListItemContainer className="justify-center gap-1.5">
      <Icon as={PlusIcon} className={cn('size-5', isDisabled && 'text-semantic-icon-disable')} />
      <Text className={cn('font-semibold text-body1', isDisabled && 'text-semantic-text-disable')}>
        {t('셀럽 추가하기')}
      </Text>
      {isDivider && <CelebrityListItemDivider />}
    </CelebrityListItemContainer>
  );
}
