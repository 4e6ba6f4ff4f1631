import CheckIcon from 'lucide-react-native/icons/check';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { List, ListBody, ListDivider, ListRightIcon, ListTitle } from '@/design/list/list';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomRecyclerList } from '@/design/scroll/custom-recycler-list';

import { LogEvent } from '../analytics/log-event';
import { usePageView } from '../analytics/use-page-view';
import { PushedAppBar } from '../routing/pushed-app-bar';

import { getLanguageName, languages } from './languages';
import { useSelectedLanguage, useSelectedLanguageActions } from './selected-language-store';
import { useLanguage } from './use-language';

/** The list of interface languages, for people signed out and in. */
export function LanguageMain() {
  usePageView(LogEvent.pv.language);
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const selectedLanguage = useSelectedLanguage();

  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <PushedAppBar title={`🌐 ${t('언어')}`} />
      <CustomRecyclerList
        data={languages}
        extraData={selectedLanguage}
        renderItem={({ item }) => <LanguageListItem code={item} isSelected={item === selectedLanguage} />}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </SafeAreaViewFixed>
  );
}

function LanguageListItem({ code, isSelected }: { code: string; isSelected: boolean }) {
  const { setSelectedLanguage } = useSelectedLanguageActions();
  const { changeLanguage } = useLanguage();
  const select = () => {
    setSelectedLanguage(code);
    void changeLanguage(code);
  };

  return (
    <List size="md" onPress={select} aria-selected={isSelected}>
      <ListBody>
        <ListTitle className="text-left">{getLanguageName(code)}</ListTitle>
      </ListBody>
      {isSelected && <ListRightIcon as={CheckIcon} className="size-5 text-semantic-icon-primary" />}
      <ListDivider />
    </List>
  );
}
