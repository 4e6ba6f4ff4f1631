import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import { Pressable, View } from 'react-native';

import { openToastNoticeUrl, useLatestToastNotice } from '@/dashboard/notice/toast-notice';
import { Icon } from '@/design/icon';
import { Text } from '@/design/text/text';

/** The notice that home has shown once. */
export function NoticeCard() {
  const notice = useLatestToastNotice();
  if (!notice) return null;

  const { title, content, url } = notice;
  const Card = url === null ? View : Pressable;
  return (
    <Card
      {...(url !== null && { role: 'button', onPress: () => openToastNoticeUrl(url) })}
      className="mx-4 mb-4 mt-3 flex-row items-center gap-2 rounded-xl bg-semantic-background-neutral p-4"
    >
      <View className="flex-1 gap-1">
        <Text numberOfLines={1} className="font-semibold text-title3">
          🔔 {title}
        </Text>
        {content !== null && (
          <Text numberOfLines={2} className="text-label2 text-semantic-text-neutral">
            {content}
          </Text>
        )}
      </View>
      {url !== null && <Icon as={ChevronRightIcon} className="size-5 text-semantic-icon-assistive" />}
    </Card>
  );
}
