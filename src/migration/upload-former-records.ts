/*
 * Reads the former records, sends them in one mutation, and then either cleans up or reports. A
 * failed request ends in a report with the compressed stored texts, and nothing is removed. After
 * a success the storage keys go, photos are filed under the new ids, and a notice names the
 * soldiers whose promotions were reset. A failed request doesn't reject, whereas a failed read of
 * the storage does, because the reads stand outside the try.
 */
import type { ApolloClient } from '@apollo/client';
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { TFunction } from 'i18next';

import { reportMessage } from '@/device/crash-reports';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { UNIFIED_BANNER_AD_HEIGHT } from '@/frame/ads/unified-banner-ad';
import { Language } from '@/frame/languages/languages';
import { V3_MIGRATE_KEYS } from '@/frame/migration/former-keys';
import { onceHydrated } from '@/frame/storage/persisted';
import { HEADER_HEIGHT } from '@/soldiers/calculator/layout-constants';
import { useTemporaryProfileImageStore } from '@/soldiers/records/temporary-profile-image';

import { compressData } from './compress-data';
import { getVacationScheduleVariableDataArray, getVacationVariableDataArray } from './former-leave';
import { getAllergyCodeVariableDataArray, getDeliciousMenuKeywordVariableDataArray } from './former-meals';
import { getSoldierVariableDataArray } from './former-soldiers';
import { migrateMutation, type SoldierVariableData } from './migrate-mutation';

/**
 * The email goes only into the failure report; t, language and topInset serve only the notice.
 */
interface Circumstances {
  client: ApolloClient;
  email: string | null | undefined;
  t: TFunction;
  language: string;
  topInset: number;
}

/**
 * Sends everything that the previous generation of the app left on the device, and removes it once the back-end has
 * it. A failure leaves it for the next start.
 */
export async function uploadFormerRecords({ client, email, t, language, topInset }: Circumstances) {
  const soldiers = await getSoldierVariableDataArray();
  const keywords = await getDeliciousMenuKeywordVariableDataArray();
  const allergies = await getAllergyCodeVariableDataArray();
  const trips = await getVacationScheduleVariableDataArray();
  // Has to come after the trips: the days left of a leave are reckoned from the converted trips,
  // not from the stored ones.
  const leaves = await getVacationVariableDataArray(trips.vacationScheduleVariableDataArray);

  let created: readonly { id: number }[];
  try {
    const { data } = await client.mutate({
      mutation: migrateMutation,
      variables: {
        data: {
          // Addresses of photos on this device mean nothing elsewhere.
          soldiers: soldiers.soldierVariableDataArray.map((soldier) => ({
            ...soldier,
            profileImageUrl: null,
          })),
          allergyCodes: allergies.allergyCodeVariableDataArray,
          deliciousMenuKeywords: keywords.deliciousMenuKeywordVariableDataArray,
          vacations: leaves.vacationVariableDataArray,
          vacationSchedules: trips.vacationScheduleVariableDataArray,
        },
      },
      // Also after signing out the answer decides whether the records may go.
      context: { outlivesSession: true },
      fetchPolicy: 'no-cache',
    });
    // An answer without data goes the same way as a failed request, so the records stay.
    if (!data) throw new Error('data is null');
    created = data.migrate;
  } catch (failure) {
    console.error(failure);
    // An absent or empty text becomes null, so the report shows which keys held nothing.
    const pack = ({ originalData }: { originalData: string | null }) =>
      originalData ? compressData(originalData) : null;
    reportMessage('failed to migrate', {
      email: email ?? undefined,
      soldier: pack(soldiers),
      deliciousMenuKeyword: pack(keywords),
      allergyCode: pack(allergies),
      vacationSchedule: pack(trips),
      vacation: pack(leaves),
    });
    return;
  }

  // All at once: what a removal cut short left behind would be uploaded again.
  AsyncStorage.multiRemove(V3_MIGRATE_KEYS).catch(() => undefined);
  // Pairs ids and soldiers by index, so the array has to be in the order that was sent. It still
  // holds the photo addresses, as the upload set them to null only in copies.
  keepPhotos(created, soldiers.soldierVariableDataArray);
  if (soldiers.invalidClsPromotionSoldiers.length > 0) {
    // Korean puts the names in front, as in "민준, 서연의 …"; elsewhere they follow the translated
    // sentence in brackets.
    const names = soldiers.invalidClsPromotionSoldiers.join(', ');
    AlertDialog.warning({
      title:
        language === Language.KO
          ? `${names}의 진급일이 진급일 순서 오류로 인해 기존 진급일로 변경됐어요.`
          : `${t('진급일이 진급일 순서 오류로 인해 기존 진급일로 변경됐어요.')} (${names})`,
      position: 'top',
      topOffset: topInset + HEADER_HEIGHT + UNIFIED_BANNER_AD_HEIGHT,
      visibilityTime: 10_000,
    });
  }
}

/** The photos stay on the device, under the ids that the back-end gave their soldiers. */
function keepPhotos(created: readonly { id: number }[], soldiers: readonly SoldierVariableData[]) {
  const { setTemporaryProfileImage } = useTemporaryProfileImageStore.getState().actions;
  onceHydrated(useTemporaryProfileImageStore, () =>
    created.forEach(({ id }, index) => {
      // A fourth id for three soldiers finds undefined and is skipped, like a soldier without a
      // photo.
      const photo = soldiers[index]?.profileImageUrl;
      if (photo != null) setTemporaryProfileImage(String(id), photo);
    }),
  );
}
