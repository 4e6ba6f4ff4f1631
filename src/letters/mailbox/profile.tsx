/*
 * Draws the band with a mailbox's photo and name and, for users who serve themselves, their kind
 * of service and enlistment date. It appears on the user's own screen and in the picture made for
 * sharing. The owner type only decides whether the pencil is shown; the press itself is left to
 * whatever wraps the band.
 */
import PencilIcon from 'lucide-react-native/icons/pencil';
import { View } from 'react-native';

import { formatyyyyMMddWithDotsInTimezone } from '@/design/date/formats';
import { Icon } from '@/design/icon';
import { RoundPhoto } from '@/design/round-photo';
import { Text, TextClassContext } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { UserType } from '@/frame/user-type/user-type';
import type { SoldierType } from '@/service-calendar/codes';
import { SoldierTypeLabelMap } from '@/service-calendar/vocabulary';
import { TIMEZONE_KOREA } from '@/service-calendar/zone';

export const profileFragment = graphql(`
  fragment ProfileFragment on Mailbox {
    id
    name
    profileImageUrl
    user {
      id
      userType
      representativeSoldier {
        id
        soldierType
        startDate
      }
    }
  }
`);

/** Whose mailbox it is: the signed-in user's own, or anybody else's. */
export type MailboxOwner = 'MY' | 'OTHERS';

/** Those who serve themselves; a partner's representative soldier is somebody else. */
const SERVING: (number | null)[] = [UserType.병사, UserType.부사관, UserType.장교];

interface ProfileProps {
  data: FragmentOf<typeof profileFragment>;
  type: MailboxOwner;
}

/** Who receives the letters. */
export function Profile({ data, type }: ProfileProps) {
  const { name, profileImageUrl, user } = readFragment(profileFragment, data);
  // A partner may have a representative soldier too, but the mailbox isn't that soldier's, so the
  // record is dropped. A null user type isn't in the list and gives null as well, and so does a
  // serving user without a record. In each case the second line is left out.
  const soldier = SERVING.includes(user.userType) ? user.representativeSoldier : null;
  // The height is fixed, so the band takes the same room with or without the second line. The date
  // is formatted in Korean time whatever the phone's zone: 2 March 2025, 15:00 UTC, reads
  // 2025.03.03.
  return (
    <View className="h-[78px] flex-row items-center gap-3 bg-primitive-brown-25 px-4">
      <RoundPhoto source={profileImageUrl} size={40} />
      <View className="flex-1 gap-0.5">
        <View className="flex-row items-center gap-1.5">
          <Text numberOfLines={1} className="shrink font-semibold text-semantic-text-inverse">
            {name}
          </Text>
          {type === 'MY' && (
            <View className="size-6 items-center justify-center rounded-full bg-theme-neutral-50">
              <Icon as={PencilIcon} className="size-[16.8px] text-semantic-static-white" />
            </View>
          )}
        </View>
        {soldier && (
          <TextClassContext value="text-label2 text-semantic-text-assistive">
            <View className="flex-row items-center gap-1.5">
              <Text>{soldier.soldierType && SoldierTypeLabelMap[soldier.soldierType as SoldierType]}</Text>
              <View className="h-3 w-px bg-semantic-text-assistive" />
              <Text>입대일 {formatyyyyMMddWithDotsInTimezone(soldier.startDate, TIMEZONE_KOREA)}</Text>
            </View>
          </TextClassContext>
        )}
      </View>
    </View>
  );
}
