/*
 * Draws translated lines as a bulleted list on a neutral background.
 */
import { useTranslation } from 'react-i18next';

import { bulletCounterRenderer, MarkedList } from '@/design/list-bullets';
import { Text } from '@/design/text/text';
import type { KoreanText } from '@/translations/korean-text';

/**
 * Shared by the bullets and the lines, so that they keep the same size and colour.
 */
const TEXT = 'text-label2 text-semantic-text-alternative';

/** Tells under a screen's bar how things go here. */
export function GuideBanner({ lines }: { lines: readonly KoreanText[] }) {
  // Each line is also its key, so no line may appear twice.
  const { t } = useTranslation();
  return (
    <MarkedList
      counterRenderer={bulletCounterRenderer}
      markerTextClassName={TEXT}
      className="gap-0.5 bg-semantic-background-neutral px-4 py-3"
    >
      {lines.map((line) => (
        <Text key={line} className={TEXT}>
          {t(line)}
        </Text>
      ))}
    </MarkedList>
  );
}
