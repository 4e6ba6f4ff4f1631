import { BlurTargetView } from 'expo-blur';
import { useRef } from 'react';
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { ink } from '@/design/art/palette';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

import { DashboardList, dashboardListFragment } from './dashboard-list';
import { DownloadImageButton, downloadImageButtonFragment } from './download-image-button';
import { MailboxPicture } from './mailbox-picture';
import { stageOf } from './mailbox-stage';
import type { MailboxOwner } from './profile';

export const dashboardFragment = graphql(
  `
    fragment DashboardFragment on Mailbox {
      id
      arrivedLettersCount
      ...DashboardListFragment
      ...DownloadImageButtonFragment
    }
  `,
  [dashboardListFragment, downloadImageButtonFragment],
);

interface DashboardProps {
  data: FragmentOf<typeof dashboardFragment>;
  type: MailboxOwner;
}

/** The mailbox in its evening garden, with the letters that are in it and on their way to it. */
export function Dashboard({ data, type }: DashboardProps) {
  const mailbox = readFragment(dashboardFragment, data);
  const picture = useRef<View>(null);
  return (
    <View className="flex-1 items-center overflow-hidden bg-primitive-brown-25 pt-[83px]">
      <Meadow />
      <DashboardList data={mailbox} type={type} />
      <View>
        <BlurTargetView ref={picture}>
          <MailboxPicture stage={stageOf(mailbox.arrivedLettersCount)} />
        </BlurTargetView>
        <DownloadImageButton data={mailbox} backdrop={picture} />
      </View>
    </View>
  );
}

/** Reaches to the screen's edges and down to whatever stands below, on any phone. */
function Meadow() {
  return (
    <View aria-hidden className="absolute -left-[30%] top-[535px] w-[160%]">
      <Svg width="100%" height={40} viewBox="0 0 100 40" preserveAspectRatio="none">
        <Path d="M0 40Q50-30 100 40Z" fill={ink.greenDeep} />
      </Svg>
      <View className="-mt-px h-[600px]" style={{ backgroundColor: ink.greenDeep }} />
    </View>
  );
}
