/*
 * Loads the top of the ranking and shows it inside an invitation to register a first favourite.
 * The card has two targets: its upper part opens the cheer home, and the button below presents the
 * sheet for adding a celebrity. That sheet is mounted by the parent, so this view has to stand
 * inside the provider of its ref.
 */
import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';

import { CelebrityListItemDivider, CelebrityListItemRightIcon } from '@/cheer/celebrity-list-item';
import { useAddCelebrityTrueBottomSheetRefContext } from '@/cheer/search/add-celebrity-ref';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { CardFrame } from '@/design/card-frame';
import { Text } from '@/design/text/text';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { CelebrityRow } from './celebrity-row';
import { CheerDashboardNotThereYet } from './cheer-dashboard-not-there-yet';
import { getPreviewCelebrityQuery, type ListedCelebrity } from './documents';

/** Asks a fan without favourites to choose one, and shows the first of the ranking as an example. */
export function PreviewCelebrityDataFetcher() {
  const { data, loading, refetch } = useCustomQuery(getPreviewCelebrityQuery, {
    variables: { data: { limit: 1, offset: 0, sortingType: 'TOTALRANK' } },
  });
  if (!data) return <CheerDashboardNotThereYet isLoading={loading} onRetry={refetch} />;
  // An empty ranking has no first entry. The example is then undefined, and the invitation is
  // drawn without the row but with both of its targets.
  return <Invitation example={data.getCelebrityRankingList[0]?.celebrity} />;
}

function Invitation({ example }: { example: ListedCelebrity | undefined }) {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  // The ref is filled by the sheet that stands beside this view. Until then the optional call
  // makes a press on the button do nothing.
  const sheetRef = useAddCelebrityTrueBottomSheetRefContext();
  return (
    <CardFrame className="mx-4 gap-[25px] p-4">
      <Pressable role="link" className="gap-[19px]" onPress={() => openScreen('/cheer')}>
        <Text className="font-semibold text-title1">
          {t('좋아하는 셀럽을 등록하면\n빠르게 응원할 수 있어요!')}
        </Text>
        {example && (
          <CelebrityRow data={example} className="h-[72px] px-[14.4px]">
            <CelebrityListItemRightIcon as={ChevronRightIcon} />
            <CelebrityListItemDivider className="inset-x-[10.65px]" />
          </CelebrityRow>
        )}
      </Pressable>
      <SolidButton onPress={() => void sheetRef.current?.present()}>
        <SolidButtonText>{t('셀럽 등록하기')}</SolidButtonText>
      </SolidButton>
    </CardFrame>
  );
}
