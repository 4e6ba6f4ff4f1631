/*
 * Lays out the photos of one album, or of all when no album is given, in square tiles, and loads
 * further pages as the person nears the end. A pressed tile writes its photo to the profile form,
 * and the tiles read from there which one is chosen. Rows of spinners in the same tile size stand
 * in for the first page and, as the list's footer, for a page still to come.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { cn } from '@/design/cn';
import { FadeInImage } from '@/design/fade-in-image';
import { CustomRecyclerList } from '@/design/scroll/custom-recycler-list';
import { useColumns } from '@/design/scroll/use-columns';
import { Spinner } from '@/design/spinner';
import { useWindowSize } from '@/design/window-size';
import type { Photo } from '@/device/photo-library';
import { NotThereYet } from '@/frame/errors/not-there-yet';

import { useProfileForm, useProfileFormValue } from '../profile-form';

import { usePhotos } from './use-photos';

const usePhotoColumns = () => useColumns(3);

/**
 * The tiles share the window's whole width without gaps: 390 points in three columns make 130
 * each.
 */
function useSquare() {
  const side = useWindowSize().width / usePhotoColumns();
  return { width: side, height: side };
}

/** The newest photos first. */
export function PhotoGrid({ albumId }: { albumId?: string }) {
  const { photos, isLoading, isError, next, loadMore } = usePhotos(albumId);
  const columns = usePhotoColumns();
  if (isLoading) return <PhotoGridLoading />;
  // A later page that fails sets isError as well, so this notice then replaces the photos already
  // shown.
  if (isError) return <NotThereYet isLoading={false} />;
  return (
    <View className="flex-1">
      <CustomRecyclerList
        data={photos}
        numColumns={columns}
        keyExtractor={({ id }, index) => `${index}-${id}`}
        renderItem={({ item, index }) => <PhotoTile key={item.id} photo={item} number={index + 1} />}
        onEndReachedThreshold={0.6}
        onEndReached={() => void loadMore()}
        ListFooterComponent={next === undefined ? null : LoadingRow}
      />
    </View>
  );
}

/**
 * Pressing writes the library's own address, so pressing the chosen tile again undoes a cut. The
 * number counts from 1 and tells the tiles apart in their labels.
 */
function PhotoTile({ photo, number }: { photo: Photo; number: number }) {
  const { t } = useTranslation();
  const { setValue } = useProfileForm();
  // Compared by id and not by address, because EditBar changes the address of a cut photo and
  // keeps its id.
  const isChosen = useProfileFormValue('profileImage').id === photo.id;
  const square = useSquare();
  const [hasLoaded, setHasLoaded] = useState(false);
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      aria-label={`${t('사진')} ${number}`}
      onPress={() => setValue('profileImage', { id: photo.id, uri: photo.uri })}
      className="active:opacity-65"
      style={square}
    >
      {!hasLoaded && <LoadingCell />}
      <FadeInImage source={photo.uri} style={square} onLoadEnd={() => setHasLoaded(true)} />
      <View
        className={cn(
          'pointer-events-none absolute inset-0',
          isChosen
            ? 'border-[2.5px] border-semantic-line-primary'
            : 'border-[0.5px] border-semantic-line-normal',
        )}
      />
    </Pressable>
  );
}

function LoadingCell() {
  return (
    <View className="absolute inset-0 items-center justify-center border-[0.5px] border-semantic-line-normal">
      <Spinner />
    </View>
  );
}

function LoadingRow() {
  const square = useSquare();
  return (
    <View className="flex-row">
      {Array.from({ length: usePhotoColumns() }, (_, index) => (
        <View key={index} style={square}>
          <LoadingCell />
        </View>
      ))}
    </View>
  );
}

/**
 * Draws five rows whatever the height and lets the container cut off what doesn't fit. The photo
 * tab uses it too, before there is a grid to mount.
 */
export function PhotoGridLoading() {
  return (
    <View className="flex-1 overflow-hidden">
      {Array.from({ length: 5 }, (_, index) => (
        <LoadingRow key={index} />
      ))}
    </View>
  );
}
