/*
 * Draws the front of the sheet: background, receiver, text, length and sender, from top to bottom.
 * Colours and pattern come from the paper for the current mode, the names and the length from the
 * form. The parts that show a field watch it themselves, so typing the text doesn't render the
 * whole front again.
 */
import { View } from 'react-native';

import { Text } from '@/design/text/text';

import {
  FrontLetterPaperBg,
  FrontLetterPaperFromText,
  FrontLetterPaperToText,
} from '../../papers/front-letter-paper-parts';
import type { HasTextMoved } from '../../papers/flip-count';
import { CONTENT_MAX_LENGTH } from '../../records/letter';
import { useEditModeFormValue } from '../form/edit-mode-form';
import { useMailboxDataContext } from '../mailbox-data';

import { FrontLetterPaperContentField } from './front-letter-paper-content-field';
import { useFrontLetterPaperForModeContext } from './front-letter-paper-for-mode';

/**
 * Does nothing with hasTextMoved but pass it to the text field. Without a paper, the background
 * simply gets no colour and no image.
 */
export function FrontLetterPaper({ hasTextMoved }: { hasTextMoved: HasTextMoved }) {
  const { frontLetterPaper } = useFrontLetterPaperForModeContext();
  return (
    <View className="flex-1">
      <FrontLetterPaperBg
        backgroundColor={frontLetterPaper?.backgroundColor}
        source={frontLetterPaper?.patternImageUrl}
      />
      <View className="flex-1 gap-2 px-6 py-5">
        <FrontLetterPaperToField />
        <FrontLetterPaperContentField hasTextMoved={hasTextMoved} />
        <View className="flex-row items-end justify-between gap-3">
          <FrontLetterPaperContentLength />
          <FrontLetterPaperFromField />
        </View>
      </View>
    </View>
  );
}

function FrontLetterPaperToField() {
  const { frontLetterPaper } = useFrontLetterPaperForModeContext();
  const { othersMailboxData } = useMailboxDataContext();
  // Uses || and not ??, because an untouched name is an empty string and not undefined.
  const name = useEditModeFormValue('to') || othersMailboxData.name;
  return <FrontLetterPaperToText name={name} underlineColor={frontLetterPaper?.underlineColor} />;
}

function FrontLetterPaperFromField() {
  const { frontLetterPaper } = useFrontLetterPaperForModeContext();
  const { myMailboxData } = useMailboxDataContext();
  // The sender falls back to the writer's own mailbox, in the same way as the receiver does to the
  // other.
  const name = useEditModeFormValue('from') || myMailboxData.name;
  return <FrontLetterPaperFromText name={name} underlineColor={frontLetterPaper?.underlineColor} />;
}

function FrontLetterPaperContentLength() {
  // Counts as JavaScript strings do, in UTF-16 units, like the schema's limit: '한글' is 2, and an
  // emoji is 2 or more.
  const { length } = useEditModeFormValue('content');
  return (
    <Text className="text-caption1 text-semantic-text-alternative">{`${length}/${CONTENT_MAX_LENGTH}`}</Text>
  );
}
