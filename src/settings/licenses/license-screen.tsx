// eslint-disable-next-line import/no-unresolved -- metro.config.js writes it
import licenses from 'licenses';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ListDivider } from '@/design/list/list';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomRecyclerList } from '@/design/scroll/custom-recycler-list';
import { Text, TextClassContext } from '@/design/text/text';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';

/**
 * Derived from the generated list, so the row's props follow whatever fields that list has.
 */
type License = (typeof licenses)[number];

/** The packages that the app is built from, each with its whole licence. */
export function LicenseScreen() {
  usePageView(LogEvent.pv.license);
  const { t } = useTranslation();
  // The safe area covers only the top edge, so the list runs to the bottom of the screen. This
  // inset becomes padding inside the scrolled content, which lets the last licence move clear of
  // the system bar.
  const { bottom } = useSafeAreaInsets();
  // The library's name is the row's key, so the list must not hold the same name twice.
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <PushedAppBar title={`📄 ${t('라이센스')}`} />
      <CustomRecyclerList
        data={licenses}
        keyExtractor={({ libraryName }) => libraryName}
        renderItem={({ item }) => <LicenseListItem data={item} />}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </SafeAreaViewFixed>
  );
}

function LicenseListItem({ data }: { data: License }) {
  // Shown in this order. A missing field stays in the array as undefined and is skipped when
  // drawn, so the positions hold and can serve as keys: without a description, the licence text
  // still has key 4.
  const texts = [data.libraryName, data.version, data._license, data._description, data._licenseContent];
  return (
    <View className="p-4">
      <TextClassContext value="text-label2">
        {texts.map((text, index) => text !== undefined && <Text key={index}>{text}</Text>)}
      </TextClassContext>
      <ListDivider />
    </View>
  );
}
