/*
 * Lays out the lower part of a soldier's page: a row with the day count and the rank, and the
 * percent sections beneath it. The soldier comes from context, and the figures in the row are read
 * through useDayFigure. The percents get a store provider of their own, which the row above does
 * without.
 */
import { createElement } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { insigniaPictures } from '@/design/art/insignia';
import { HomeFillIcon } from '@/design/art/tab-icons';
import { Icon } from '@/design/icon';
import { Text, TextClassContext } from '@/design/text/text';
import { maskFragments } from '@/frame/data/graphql';
import { GeneralSoldier } from '@/service-calendar/general-soldier';
import { getClsImage, getClsSalaryLabel } from '@/service-calendar/vocabulary';
import { useSoldierContext } from '@/soldiers/records/soldier-context';
import { useSoldierPageIndex } from '@/soldiers/status/soldier-page';
import { useDayFigure } from '@/soldiers/status/soldier-status-store';

import { percentStatusFragment, PercentStatusStoreProvider, usePercentStatus } from '../percent-status-store';

import { MainPercentSection, SubPercentSection } from './percent-sections';
import { useSoldierRecord } from './soldier-context';

export function SoldierBody() {
  const { soldier } = useSoldierContext();
  // The row and the percents split the height 18 to 82, while 42 is the share of this body among
  // its siblings.
  return (
    <View className="flex-[42]">
      <View className="mx-4 -mb-px flex-[18] flex-row rounded-t-md bg-calculator-main1">
        <TextClassContext value="mt-0.5 font-semibold text-[14px] leading-4 text-calculator-text2">
          <Dday />
          <Rank />
        </TextClassContext>
      </View>
      <View className="flex-[82]">
        <PercentStatusStoreProvider soldier={soldier}>
          <Percents />
        </PercentStatusStoreProvider>
      </View>
    </View>
  );
}

function Dday() {
  const { soldier } = useSoldierContext();
  const dday = useDayFigure(() => soldier.dday());
  return (
    <View className="flex-1 flex-row items-center justify-center gap-1.5">
      <Icon as={HomeFillIcon} className="size-4 text-calculator-point1" />
      <Text className="tracking-[1px]">{dday}</Text>
    </View>
  );
}

function Rank() {
  const { t } = useTranslation();
  const { soldier } = useSoldierContext();
  // The two kinds of soldier give their rank by different methods. The null salary brings both to
  // one shape, so the image and the label need no further branch.
  const { code, salary } = useDayFigure(() =>
    soldier instanceof GeneralSoldier ? soldier.getCls() : { code: soldier.getClsCode(), salary: null },
  );
  const image = getClsImage(code);
  // A code without an image shows its label alone. The picture is looked up by key, which a JSX
  // tag can't express, hence createElement.
  return (
    <View className="flex-1 flex-row items-center justify-center gap-3">
      {image && createElement(insigniaPictures[image], { size: 13 })}
      <Text className="shrink">{getClsSalaryLabel(t, code, salary, soldier.soldierType)}</Text>
    </View>
  );
}

/**
 * Has to be a component of its own: usePercentStatus must run beneath PercentStatusStoreProvider,
 * which SoldierBody itself renders and so can't read from.
 */
function Percents() {
  const { id } = useSoldierRecord();
  const { soldier } = useSoldierContext();
  const index = useSoldierPageIndex();
  // The hook takes data masked by its fragment, so a record is made up here, with the soldier's id
  // also filling the id that userSoldier requires.
  usePercentStatus({
    soldier,
    index,
    // This design knows no hidden percents.
    data: maskFragments([percentStatusFragment], {
      id,
      userSoldier: { id, hidePercentage: false },
    }),
  });
  return (
    <>
      <MainPercentSection />
      <SubPercentSection />
    </>
  );
}
