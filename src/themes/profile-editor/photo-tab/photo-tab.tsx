/*
 * Lets the person choose a profile photo, and draws what their access to the library allows: a way
 * to the settings, a plain grid of the shared photos, or a grid with a menu of albums. The grid,
 * the gallery button and the edit bar don't pass the choice to one another but meet in the profile
 * form. A library change gives just the grid a new key, so the chosen album and an open cropper
 * outlast it.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { DotsBear } from '@/design/art/bear';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { TextButton, TextButtonText } from '@/design/button/text-button';
import { Text } from '@/design/text/text';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { watchForeground } from '@/device/foreground';
import { openAppSettings } from '@/device/open-link';
import { type Album, getPhotoAccess, type PhotoAccess, watchPhotos } from '@/device/photo-library';
import { pickSquareLibraryPhoto } from '@/device/photo-picker';
import { NotThereYet } from '@/frame/errors/not-there-yet';

import { FilterBar, FilterBarButton, FilterBarChevron, FilterBarText, FilterMenu } from '../filter-bar';
import { useProfileForm } from '../profile-form';

import { EditBar } from './edit-bar';
import { PhotoGrid, PhotoGridLoading } from './photo-grid';
import { useAlbums } from './use-photos';

/** Read anew whenever the person comes back, perhaps from the settings. Nobody is asked here. */
function usePhotoAccess() {
  const [access, setAccess] = useState<PhotoAccess>();
  useEffect(() => {
    // A failed reading counts as no access; otherwise a failure at the start would leave the tab
    // loading for good.
    const read = () => void getPhotoAccess().then(setAccess, () => setAccess('none'));
    read();
    // What watchForeground returns serves as the effect's cleanup and ends the watching.
    return watchForeground({ onReturn: read });
  }, []);
  return access;
}

/** Counts the library's changes: each makes the list of photos begin anew, and only that. */
function usePhotoChanges() {
  const [count, setCount] = useState(0);
  // The listener is registered once, so it counts from the value React hands it; a count read from
  // this closure would stay 0. The function that watchPhotos returns becomes the cleanup.
  useEffect(() => watchPhotos(() => setCount((before) => before + 1)), []);
  return count;
}

/** Chooses the photo among those on the phone. */
export function PhotoTab() {
  const access = usePhotoAccess();
  // Undefined lasts only until the first reading. Later readings replace the former answer
  // directly, without passing through this state.
  if (access === undefined) return <PhotoTabLoading />;
  if (access === 'none') return <NoAccess />;
  return access === 'limited' ? <SharedPhotos /> : <Albums />;
}

/**
 * Serves both waits, first for the access and then for the albums, so that they look like one.
 */
function PhotoTabLoading() {
  return (
    <View className="flex-1">
      <DimmedBar />
      <PhotoGridLoading />
      <EditBar isDisabled />
    </View>
  );
}

/**
 * Needn't wait for the settings to answer: usePhotoAccess reads again on the return, and PhotoTab
 * then swaps this out.
 */
function NoAccess() {
  const { t } = useTranslation();
  return (
    <View className="flex-1 items-center justify-center gap-5 px-4">
      <View className="gap-1">
        <Text className="text-center font-semibold text-title2">
          {t('사진에 접근할 수 있도록 허용해 주세요.')}
        </Text>
        <Text className="text-center text-body2 text-semantic-text-alternative">
          {t('허용하면 프로필 사진을 저장할 수 있어요.')}
        </Text>
      </View>
      <SolidButton onPress={() => void openAppSettings()}>
        <SolidButtonText>{t('허용하기')}</SolidButtonText>
      </SolidButton>
    </View>
  );
}

/** Stands in for the bar while there is nothing to choose among. */
function DimmedBar() {
  const { t } = useTranslation();
  return (
    <FilterBar>
      <View className="flex-row items-center gap-1">
        <FilterBarText className="text-semantic-text-assistive">{t('최근 항목')}</FilterBarText>
        <FilterBarChevron className="text-semantic-icon-assistive" />
      </View>
      <FilterBarText className="text-semantic-text-assistive">{t('내 갤러리')}</FilterBarText>
    </FilterBar>
  );
}

/** Those photos that the person has picked out for the app. */
function SharedPhotos() {
  const { t } = useTranslation();
  // Used as the grid's key, because usePhotos has no other way to drop its pages and start at the
  // first. The edit bar stays outside that key.
  const changes = usePhotoChanges();
  return (
    <View className="flex-1">
      <DimmedBar />
      <View className="flex-row items-center gap-3 px-4 py-2">
        <Text numberOfLines={2} className="flex-1 text-caption1 text-semantic-text-alternative">
          {t('사진 접근 권한을 허용해주세요. 브람벨트는 일부 사진에만 접근할 수 있는 권한을 받았어요.')}
        </Text>
        <TextButton size="xs" onPress={() => void openAppSettings()}>
          <TextButtonText className="text-label2">{t('허용')}</TextButtonText>
        </TextButton>
      </View>
      <PhotoGrid key={changes} />
      <EditBar />
    </View>
  );
}

function Albums() {
  const { t } = useTranslation();
  // Looked for once per mount. A library change renews the photos but not this list or its order.
  const albums = useAlbums();
  // Three cases to keep apart: undefined is still looking, null has failed, and an empty list
  // means that no album holds a photo.
  if (albums === undefined) return <PhotoTabLoading />;
  if (albums === null) return <NotThereYet isLoading={false} />;
  // The list comes sorted by count, so its first entry is the fullest, or undefined when the list
  // is empty.
  const [fullest] = albums;
  if (!fullest) {
    return (
      <View className="flex-1 items-center justify-center gap-4">
        <DotsBear />
        <Text className="text-title3 text-semantic-text-alternative">{t('앨범에 사진이 없어요.')}</Text>
      </View>
    );
  }
  return <AlbumPhotos albums={albums} fullest={fullest} />;
}

function AlbumPhotos({ albums, fullest }: { albums: Album[]; fullest: Album }) {
  // Can start from the fullest album because Albums mounts this component only once there is one.
  // Afterwards the person's choice stands, whatever the library does.
  const [albumId, setAlbumId] = useState(fullest.id);
  // Joined with the album's id in the grid's key, such as 2-a, so a change of either one starts a
  // new grid at its first page.
  const changes = usePhotoChanges();
  return (
    <View className="flex-1">
      <FilterBar>
        <FilterMenu
          value={albumId}
          options={albums.map(({ id, title }) => ({ value: id, label: title }))}
          onChange={setAlbumId}
        />
        <GalleryButton />
      </FilterBar>
      <PhotoGrid key={`${changes}-${albumId}`} albumId={albumId} />
      <EditBar />
    </View>
  );
}

function GalleryButton() {
  const { t } = useTranslation();
  const { setValue } = useProfileForm();
  const pick = async () => {
    // A rejection turns into null, which brings up the dialog. An undefined result passes both
    // branches quietly and leaves the form as it is.
    const photo = await pickSquareLibraryPhoto().catch(() => null);
    if (photo) setValue('profileImage', photo);
    else if (photo === null) {
      AlertDialog.error({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') });
    }
  };
  return (
    <FilterBarButton onPress={() => void pick()}>
      <FilterBarText className="text-semantic-text-primary">{t('내 갤러리')}</FilterBarText>
    </FilterBarButton>
  );
}
