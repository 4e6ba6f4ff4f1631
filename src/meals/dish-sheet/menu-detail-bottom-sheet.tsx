/*
 * Shows the name, calories, allergies and matching favourite keywords of the dish chosen last. The
 * provider wraps the dishes and shares the sheet's ref with them; the dish itself arrives through
 * the store in menu-detail-store. The sheet compares it with the user's own allergies and keywords
 * from the food menus data, and the food settings decide whether either is marked.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { Fragment, type PropsWithChildren } from 'react';
import { View } from 'react-native';

import { cn } from '@/design/cn';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetFooter,
  BottomSheetHeader,
  BottomSheetHeaderText,
  useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { Text } from '@/design/text/text';

import { DeliciousMark } from '../delicious-mark';
import { useFoodMenusDataContext } from '../home/food-menus-data';
import { useShowAllergy, useShowDeliciousMenu } from '../records/food-settings';
import { checkMenuDetailDeliciousMenuKeyword } from '../records/marks';
import { formatKcal } from '../records/menu-lists';
import { AllergyCodeMap } from '../records/vocabulary';

import {
  MenuDetailBottomSheetRefContext,
  useSelectedAllergies,
  useSelectedCalorie,
  useSelectedMenu,
} from './menu-detail-store';

/** Gives the dishes inside it the sheet that tells more about one of them. */
export function MenuDetailBottomSheetRefProvider({ children }: PropsWithChildren) {
  // The same ref goes into the context and onto the sheet, so a dish deep inside the children can
  // reach the sheet. The provider itself must stand within the menu detail store and the food
  // menus data, as the sheet reads both.
  const menuDetailBottomSheetRef = useBottomSheetRef();
  return (
    <MenuDetailBottomSheetRefContext value={{ menuDetailBottomSheetRef }}>
      {children}
      <MenuDetailBottomSheet ref={menuDetailBottomSheetRef} />
    </MenuDetailBottomSheetRefContext>
  );
}

function MenuDetailBottomSheet({ ref }: { ref: ReturnType<typeof useBottomSheetRef> }) {
  // The sheet's content stands outside the screen: it can't read these itself.
  const { foodMenusData } = useFoodMenusDataContext();
  // Null until a dish has been chosen. The sheet is mounted from the start, so it has to render
  // without one.
  const menu = useSelectedMenu() ?? '';
  const calorie = useSelectedCalorie();
  // Null and undefined are treated like an empty list, and the row shows a dash.
  const allergies = useSelectedAllergies() ?? [];
  const showAllergy = useShowAllergy();
  const showDeliciousMenu = useShowDeliciousMenu();

  // With the setting off no code counts as the user's own: the allergies are still listed, but
  // none is red. With it on, a dish with '1' and '5' and a user with '5' gives one plain name and
  // one red.
  const ownCodes = showAllergy ? foodMenusData.getUserAllergyList.map(({ code }) => code) : [];
  // With the setting off the list is empty, and the whole row goes away instead of showing a dash
  // as the other rows do. The matches are shown in the reverse of the order in which they were
  // found.
  const keywords = showDeliciousMenu
    ? checkMenuDetailDeliciousMenuKeyword({
        currentMenu: menu,
        savedDeliciousMenuKeywords: foodMenusData.getUserDeliciousMenuKeywordList.map(
          ({ keyword }) => keyword,
        ),
      }).reverse()
    : [];

  // A calorie value of 0 shows a dash, just as a missing one does. An allergy code that the map
  // doesn't know gets a dash too, but keeps its place between the commas.
  return (
    <BottomSheet ref={ref}>
      <BottomSheetView>
        <BottomSheetHeader>
          <BottomSheetHeaderText>메뉴 상세보기</BottomSheetHeaderText>
        </BottomSheetHeader>
        <BottomSheetBody variant="text" className="gap-3">
          <Row label="메뉴명">
            <Text className="text-semantic-text-neutral">{menu}</Text>
          </Row>
          <Row label="칼로리">
            <Text className="text-semantic-text-neutral">{calorie ? formatKcal(calorie) : '-'}</Text>
          </Row>
          <Row label="알레르기">
            <Text className="text-semantic-text-neutral">
              {allergies.length === 0 && '-'}
              {allergies.map((code, index) => (
                <Fragment key={code}>
                  {index > 0 && ', '}
                  <Text
                    className={cn(
                      'text-semantic-text-neutral',
                      ownCodes.includes(code) && 'font-semibold text-semantic-text-danger',
                    )}
                    // Else a browser sets it lower than the commas.
                    style={{ textAlignVertical: 'auto' }}
                  >
                    {AllergyCodeMap[code] ?? '-'}
                  </Text>
                </Fragment>
              ))}
            </Text>
          </Row>
          {keywords.length > 0 && (
            <Row label="맛있는">
              <View className="flex-row flex-wrap gap-x-2 gap-y-1">
                {keywords.map((keyword) => (
                  <DeliciousMark key={keyword}>
                    <Text className="text-semantic-text-neutral">{keyword}</Text>
                  </DeliciousMark>
                ))}
              </View>
            </Row>
          )}
        </BottomSheetBody>
        <BottomSheetFooter />
      </BottomSheetView>
    </BottomSheet>
  );
}

/**
 * The label's fixed width lines the values up under each other, and the value takes the rest, so a
 * long one wraps within its own column.
 */
function Row({ label, children }: PropsWithChildren<{ label: string }>) {
  return (
    <View className="flex-row">
      <Text className="w-20 font-semibold text-semantic-text-alternative">{label}</Text>
      <View className="flex-1">{children}</View>
    </View>
  );
}
