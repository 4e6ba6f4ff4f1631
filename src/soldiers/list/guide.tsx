/*
 * Shows hints above the list that fit the mode and the user. Someone who can have a representative
 * gets a second line in the default mode and a line of its own in the delete mode; in the
 * remaining cases there is the line on ordering or nothing.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { bulletCounterRenderer, MarkedList } from '@/design/list-bullets';
import { Text } from '@/design/text/text';
import type { KoreanText } from '@/translations/korean-text';

import { useDataContext, useMode } from './stores';

const ORDER_TEXT = '군인 목록을 꾹 눌러 순서를 바꿀 수 있어요.';

/** What the mode allows. */
export function GuideContainer() {
  const { canHaveRepresentative } = useDataContext().user;
  const mode = useMode();
  if (mode === 'default') {
    return (
      <Guide
        lines={canHaveRepresentative ? [ORDER_TEXT, '기능 대부분은 대표에 따라 표시돼요.'] : [ORDER_TEXT]}
      />
    );
  }
  return mode === 'delete' && canHaveRepresentative ? <Guide lines={['대표는 삭제할 수 없어요.']} /> : null;
}

const lineClassName = 'text-label2 text-semantic-text-neutral';

function Guide({ lines }: { lines: KoreanText[] }) {
  const { t } = useTranslation();
  // The text serves as the key too, so the lines of one guide must differ.
  const texts = lines.map((line) => (
    <Text key={line} className={lineClassName}>
      {t(line)}
    </Text>
  ));
  // A single line stands plain; bullets appear only when there are several to tell apart.
  return (
    <View className="bg-semantic-background-neutral px-4 py-2">
      {lines.length === 1 ? (
        texts
      ) : (
        <MarkedList
          counterRenderer={bulletCounterRenderer}
          markerTextClassName={lineClassName}
          className="gap-1.5"
        >
          {texts}
        </MarkedList>
      )}
    </View>
  );
}
