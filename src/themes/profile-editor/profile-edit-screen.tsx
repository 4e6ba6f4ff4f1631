/*
 * Opens the editor for the soldier named in the route. The id is parsed, the soldier is queried,
 * and the form is mounted only when that answer and the device's own photos are both there. Inside
 * the form's provider the preview and the tabs work on the same values through its context, and
 * while a save is running the whole body takes no touches.
 */
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { ScrollIfLow } from '@/design/scroll/scroll-if-low';
import { useIsLowWindow } from '@/design/scroll/use-is-low-window';
import { Tab } from '@/design/tab/tab';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { UnmatchedError } from '@/frame/gates/unmatched-error';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { parseRouteId } from '@/frame/routing/route-id';
import { useIsTemporaryProfileImageHydrated } from '@/soldiers/records/temporary-profile-image';

import { PhotoTab } from './photo-tab/photo-tab';
import { ProfileEditFormProvider, profileEditFormProviderFragment, useIsSaving } from './profile-form';
import { ProfilePreview } from './profile-preview';
import { SaveButton } from './save-button';
import { ThemeTab } from './theme-tab/theme-tab';

/**
 * Spreads the provider's fragment instead of naming its fields, so a field that the form comes to
 * need is added there and not here.
 */
const getSoldierQuery = graphql(
  `
    query GetSoldierInProfileEdit($soldierId: Int!) {
      getSoldier(soldierId: $soldierId) {
        id
        ...ProfileEditFormProviderFragment
      }
    }
  `,
  [profileEditFormProviderFragment],
);

/** Gives a soldier a photo and a frame around it. */
export function ProfileEditScreen() {
  usePageView(LogEvent.pv.profileEdit);
  const soldierId = parseRouteId(useLocalSearchParams()['id']);
  // Stands below the hooks, which React must meet in the same order at each render.
  if (soldierId === undefined) return <UnmatchedError />;
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <ProfileEditor key={soldierId} soldierId={soldierId} />
    </SafeAreaViewFixed>
  );
}

/**
 * The screen gives this the soldier's id as its key. Without it another soldier would meet the
 * former one's form, since the provider keeps its first values in state.
 */
function ProfileEditor({ soldierId }: { soldierId: number }) {
  const { t } = useTranslation();
  const { data, loading, refetch } = useCustomQuery(getSoldierQuery, { variables: { soldierId } });
  const soldier = data?.getSoldier;
  // The form reads its first values once, and this device's own photo is one of them.
  const arePhotosKnown = useIsTemporaryProfileImageHydrated();

  // Asks for the data and not for the loading flag: a query that runs again with its answer still
  // at hand leaves the form mounted, together with the person's changes.
  if (!soldier || !arePhotosKnown) {
    return (
      <>
        <PushedAppBar title={t('프로필 편집')} />
        <NotThereYet isLoading={loading || !arePhotosKnown} onRetry={refetch} />
      </>
    );
  }
  // The bar is inside the provider here, so that its button is within reach of the form. While
  // waiting there is no form, and the bar has no button.
  return (
    <ProfileEditFormProvider data={soldier}>
      <PushedAppBar title={t('프로필 편집')}>
        <SaveButton soldierId={soldierId} />
      </PushedAppBar>
      <EditorBody />
    </ProfileEditFormProvider>
  );
}

/** What the smallest phone leaves below the bar. */
const LOW_BODY_HEIGHT = 592;

function EditorBody() {
  // Needs the form's context, which exists only below the provider; ProfileEditor, which renders
  // the provider, couldn't call this itself.
  const isSaving = useIsSaving();
  return (
    // What is chosen while the photo is on its way would be lost.
    <View className="flex-1" pointerEvents={isSaving ? 'none' : 'auto'}>
      <ScrollIfLow isLow={useIsLowWindow()} height={LOW_BODY_HEIGHT}>
        <View className="flex-[40]">
          <ProfilePreview />
        </View>
        <View className="flex-[60]">
          <ProfileEditTab />
        </View>
      </ScrollIfLow>
    </View>
  );
}

/**
 * The keys must match those of the routes in ProfileEditTab. A new tab needs an entry in both
 * places.
 */
const pages = {
  image: { Page: PhotoTab, event: LogEvent.cl.pesPhotoTab },
  theme: { Page: ThemeTab, event: LogEvent.cl.pesThemeTab },
};

function ProfileEditTab() {
  const { t } = useTranslation();
  const [index, setIndex] = useState(0);
  // Kept in state so that the array stays the same object between renders. The titles are
  // therefore translated once, on mounting.
  const [routes] = useState(() => [
    { key: 'image' as const, title: t('사진') },
    { key: 'theme' as const, title: t('테마') },
  ]);

  // Logs the tab moved to. The tab shown at first comes from useState and isn't logged by this,
  // and an index without a route logs nothing.
  const change = (next: number) => {
    setIndex(next);
    const route = routes[next];
    if (route) void logEvent(pages[route.key].event);
  };

  return (
    <Tab
      size="sm"
      navigationState={{ index, routes }}
      onIndexChange={change}
      renderScene={({ route }) => {
        // The capital letter matters: JSX would take a lowercase name for a built-in element.
        const { Page } = pages[route.key];
        return <Page />;
      }}
    />
  );
}
