/*
 * Draws an error message with an optional picture and an optional retry button. Two exported
 * wrappers choose the text colour and the button component, and one shared block does the drawing.
 * A press calls `onPress`, which has to start the reload and return its promise; the query error
 * handler follows that promise and raises an alert if the reload fails as well.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { DotsBear, XBear } from '@/design/art/bear';
import { SolidButton, SolidButtonGesture, SolidButtonText } from '@/design/button/solid-button';
import { Text, TextClassContext } from '@/design/text/text';

import { useHandleQueryError } from './handlers';

interface CommonErrorProps {
  type?: 'x' | 'dots' | 'none';
  /** Starts a reload. Without it there is no button. */
  onPress?: () => Parameters<ReturnType<typeof useHandleQueryError>>[0];
}

/**
 * The null entry makes `Bear` falsy, so 'none' draws no picture and leaves no gap.
 */
const bears = { x: XBear, dots: DotsBear, none: null };

interface ErrorBlockProps extends CommonErrorProps {
  textClassName: string;
  as: typeof SolidButton | typeof SolidButtonGesture;
}

function ErrorBlock({ type = 'x', onPress, textClassName, as: Button }: ErrorBlockProps) {
  const { t } = useTranslation();
  const handleQueryError = useHandleQueryError();
  const Bear = bears[type];

  return (
    <View className="items-center gap-4">
      {Bear && <Bear />}
      <TextClassContext value={textClassName}>
        <View className="items-center" role="alert">
          <Text className="text-center">{t('오류가 발생했어요.')}</Text>
          <Text className="text-center">{t('오류가 지속된다면 문의하기 부탁드려요.')}</Text>
        </View>
      </TextClassContext>
      {onPress && (
        <Button size="md" onPress={() => handleQueryError(onPress())}>
          <SolidButtonText className="font-semibold text-body2">{t('다시 시도하기')}</SolidButtonText>
        </Button>
      )}
    </View>
  );
}

/** Stands in place of content whose query finished without data. */
export function CommonError(props: CommonErrorProps) {
  // `props` is spread last, but its type has neither `as` nor `textClassName`, so typed callers
  // can't replace these two.
  return (
    <ErrorBlock textClassName="text-title3 text-semantic-text-alternative" as={SolidButton} {...props} />
  );
}

/** The same for lists and sheets driven by the gesture system. */
export function CommonErrorGesture(props: CommonErrorProps) {
  return (
    <ErrorBlock textClassName="text-title3 text-semantic-text-neutral" as={SolidButtonGesture} {...props} />
  );
}
