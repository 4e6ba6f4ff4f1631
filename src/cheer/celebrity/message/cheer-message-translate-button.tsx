/*
 * Shows a small button under a cheer message that swaps its text for a translation and back. A
 * press either hides the shown translation or runs translate, which asks the server once and then
 * reuses the answer kept in the translation store. The component holds no state of its own: the
 * store carries the busy flag, the shown flag and the translated text, so a
 * TranslationStoreProvider has to stand above it.
 */
import { useApolloClient } from '@apollo/client/react';
import { useTranslation } from 'react-i18next';

import { cn } from '@/design/cn';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { useLanguage } from '@/frame/languages/use-language';
import { useCurrentUser, useIsMe } from '@/frame/session/current-user';

import { cheerMessageTranslateButtonContainerFragment } from '../../cheer-message-list';

import { getLanguageCode } from './get-language-code';
import { useIsTranslated, useIsTranslating, useTranslationStoreApi } from './translation-store';

/**
 * The answer selects no id, so by Apollo's default it isn't merged into the cached message, and
 * the original title and content stay available.
 */
const translateCheerMessageMutation = graphql(`
  mutation TranslateCheerMessage($data: TranslateCheerMessageInput!) {
    translateCheerMessage(data: $data) {
      title
      content
    }
  }
`);

/** The server's word for a part that it has no translation of. */
const MISSING = 'null';

interface CheerMessageTranslateButtonProps {
  data: FragmentOf<typeof cheerMessageTranslateButtonContainerFragment>;
}

/** Offers somebody else's message in the reader's language, and its own words again. */
export function CheerMessageTranslateButton({ data }: CheerMessageTranslateButtonProps) {
  const { id, title, content, user } = readFragment(cheerMessageTranslateButtonContainerFragment, data);
  const { t } = useTranslation();
  const { activeLanguage } = useLanguage();
  const client = useApolloClient();
  const userType = useCurrentUser()?.userType;
  const isMe = useIsMe(user?.id);
  const store = useTranslationStoreApi();
  const isTranslating = useIsTranslating();
  const isTranslated = useIsTranslated();
  const handleError = useCreateMutationErrorHandler({
    handlers: {
      TRANSLATE_FAILED_ERROR: () => AlertDialog.warning({ title: t('번역에 실패했어요.') }),
    },
  });

  // Only the content is examined. A title in another language doesn't bring up the button, and an
  // undefined result counts as not foreign.
  const language = getLanguageCode(content);
  const isForeign = language !== undefined && language !== activeLanguage;
  // A shown translation keeps the button even when the text is no longer foreign, for example
  // after the reader switches the app to the message's own language. Otherwise there would be no
  // way back to the original. The return has to stay below the hooks.
  if (isMe || !(isForeign || isTranslated)) return null;

  const translate = async () => {
    const { translatedData, actions } = store.getState();
    void logEvent(LogEvent.cl.translateMessage, {
      user_type: userType,
      language_from: language,
      language_to: activeLanguage,
    });
    // A translation from an earlier press skips the request, though the event above is still
    // logged.
    if (!translatedData) {
      const variables = { data: { cheerMessageId: id, language: activeLanguage } };
      const answer = await client.mutate({ mutation: translateCheerMessageMutation, variables });
      const translation = answer.data?.translateCheerMessage;
      // Without an answer the original stays on screen, and press still clears the busy flag.
      if (!translation) return;
      // The text goes in before the flag is raised, so nobody sees isTranslated with
      // translatedData still null.
      actions.setTranslatedData({
        title: translation.title === MISSING ? title : translation.title,
        content: translation.content === MISSING ? content : translation.content,
      });
    }
    actions.setIsTranslated(true);
  };

  const press = () => {
    // Read from the store and not from the render, because a second tap can arrive before the
    // disabled button is drawn.
    const { isTranslating: isBusy, isTranslated: isShown, actions } = store.getState();
    if (isBusy) return;
    if (isShown) return actions.setIsTranslated(false);
    actions.setIsTranslating(true);
    translate()
      .catch(handleError)
      .finally(() => actions.setIsTranslating(false));
  };

  return (
    <SlopPressable role="button" disabled={isTranslating} hitSlop={8} onPress={press}>
      <Text
        className={cn(
          'text-caption1 text-semantic-text-alternative',
          isTranslating && 'text-semantic-text-disable',
        )}
      >
        {t(isTranslated ? '원문보기' : '번역하기')}
      </Text>
    </SlopPressable>
  );
}
