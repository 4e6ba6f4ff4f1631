/*
 * Shows the app's artwork with a caption under or beside each piece. Icons and insignia go through
 * Sizes, which repeats each at several sizes, and larger illustrations go through Pictures at one
 * size. Captions are the object keys, which for the namespace imports are the export names, so a
 * new drawing exported from one of those modules appears here by itself.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';

import { AppIcon } from '../art/app-icon';
import * as bears from '../art/bear';
import { GoogleLogo } from '../art/google-logo';
import { insigniaIcons, insigniaPictures, type InsigniaPicture } from '../art/insignia';
import * as mealCoaches from '../art/meal-coaches';
import * as onboarding from '../art/onboarding';
import * as tabIcons from '../art/tab-icons';
import { Wordmark } from '../art/wordmark';
import type { Glyph } from '../icon';
import { Text } from '../text/text';
import { Group, Row } from './group';

const SIZES = [16, 24, 48];

/**
 * Renders one row per entry. The renaming to a capitalised Drawing matters: JSX would take a
 * lower-case tag for a built-in element.
 */
function Sizes({ drawings }: { drawings: Record<string, Glyph | InsigniaPicture> }) {
  return Object.entries(drawings).map(([name, Drawing]) => (
    <Row key={name}>
      {SIZES.map((size) => (
        <Drawing key={size} size={size} />
      ))}
      <Text className="text-caption1">{name}</Text>
    </Row>
  ));
}

/**
 * Every value in the record is rendered as a component, so the modules spread into it must export
 * nothing else at run time.
 */
function Pictures({
  pictures,
}: {
  pictures: Record<string, ComponentType<{ width?: number; height?: number }>>;
}) {
  return (
    <Row>
      {Object.entries(pictures).map(([name, Picture]) => (
        <View key={name} className="items-center">
          <Picture width={160} height={160} />
          <Text className="text-caption1">{name}</Text>
        </View>
      ))}
    </Row>
  );
}

/**
 * The spreads merge into one flat object, so names must differ between the modules: a later entry
 * replaces an earlier one of the same name and that drawing vanishes from the page.
 */
export function ArtSection() {
  return (
    <Group title="그림">
      <Sizes drawings={{ ...tabIcons, ...insigniaIcons, ...insigniaPictures, AppIcon, GoogleLogo }} />
      <Pictures pictures={{ ...bears, ...mealCoaches, ...onboarding, Wordmark }} />
    </Group>
  );
}
