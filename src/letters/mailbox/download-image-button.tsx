/*
 * Draws a blurred button that turns a mailbox into an image and hands it on for sharing. The
 * picture is rendered next to the button but far outside the visible area, so a press only has to
 * capture a view that is already laid out. The fragments spread here feed that hidden copy, which
 * is why the parent's query has to carry them. A press leads through capture, sharing and logging
 * in that order, and each step depends on the one before.
 */
import { BlurView } from 'expo-blur';
import ShareIcon from 'lucide-react-native/icons/share';
import { type RefObject, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { Icon } from '@/design/icon';
import { SlopPressable } from '@/design/slop-pressable';
import { Spinner } from '@/design/spinner';
import { Text } from '@/design/text/text';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useOneAtATime } from '@/design/use-one-at-a-time';
import { captureView } from '@/device/capture';
import { sharePicture } from '@/device/share';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCurrentUser } from '@/frame/session/current-user';

import { dashboardListFragment, LetterCounts } from './dashboard-list';
import { MailboxPicture } from './mailbox-picture';
import { stageOf } from './mailbox-stage';
import { Profile, profileFragment } from './profile';

export const downloadImageButtonFragment = graphql(
  `
    fragment DownloadImageButtonFragment on Mailbox {
      id
      arrivedLettersCount
      ...ProfileFragment
      ...DashboardListFragment
    }
  `,
  [profileFragment, dashboardListFragment],
);

interface DownloadImageButtonProps {
  data: FragmentOf<typeof downloadImageButtonFragment>;
  /** What shows through the button. */
  backdrop: RefObject<View | null>;
}

/** Shares the mailbox as a picture. */
export function DownloadImageButton({ data, backdrop }: DownloadImageButtonProps) {
  const { t } = useTranslation();
  const mailbox = readFragment(downloadImageButtonFragment, data);
  const userId = useCurrentUser()?.id;
  const picture = useRef<View>(null);
  const { run, isBusy } = useOneAtATime();

  // Neither step can reject out of here. A rejected capture becomes null and shows the dialog,
  // while a rejected share becomes false and ends quietly, with no dialog and no log entry.
  const share = async () => {
    const url = await captureView(picture).catch(() => null);
    if (url === null) {
      AlertDialog.error({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') });
    } else if (await sharePicture({ url }).catch(() => false)) {
      // Reached only when sharing reports success. It isn't awaited, so the button needn't stay
      // busy until the event has been logged.
      void logEvent(LogEvent.cl.imageCapture, {
        user_id: userId,
        mailbox_id: mailbox.id,
        captured_at: new Date().toISOString(),
      });
    }
  };

  // The hidden frame is 469 high, but the profile (78), the padding (43) and the picture (455)
  // already come to 576, so its overflow rule cuts off the foot of the picture. Turning off
  // collapsing keeps Android from flattening the view away, which would leave the ref nothing to
  // capture.
  return (
    <>
      <SlopPressable
        role="button"
        hitSlop={8}
        disabled={isBusy}
        aria-busy={isBusy}
        className="absolute top-[211px] self-center"
        onPress={() => void run(share)}
      >
        <BlurView
          intensity={40}
          tint="dark"
          blurTarget={backdrop}
          blurMethod="dimezisBlurViewSdk31Plus"
          style={{ borderRadius: 5, overflow: 'hidden' }}
        >
          <View className="h-8 flex-row items-center gap-1 px-2.5">
            {isBusy ? (
              <Spinner className="-m-0.5 scale-[0.7] text-semantic-static-white" />
            ) : (
              <Icon as={ShareIcon} className="size-4 text-semantic-static-white" />
            )}
            <Text className="font-semibold text-label2 text-semantic-static-white">이미지 공유</Text>
          </View>
        </BlurView>
      </SlopPressable>
      {/* Laid out, but never seen. */}
      <View aria-hidden pointerEvents="none" className="absolute left-[9999px] top-[9999px]">
        <View
          ref={picture}
          collapsable={false}
          className="h-[469px] w-[375px] overflow-hidden bg-primitive-brown-25"
        >
          <Profile data={mailbox} type="OTHERS" />
          <View className="items-center gap-3 pt-[43px]">
            <LetterCounts data={mailbox} />
            <MailboxPicture stage={stageOf(mailbox.arrivedLettersCount)} />
          </View>
        </View>
      </View>
    </>
  );
}
