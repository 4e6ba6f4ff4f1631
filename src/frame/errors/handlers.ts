import type { ErrorLike } from '@apollo/client';
import { LinkError } from '@apollo/client/errors';
import type { GraphQLFormattedError } from 'graphql';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { AlertDialog } from '@/design/toast/alert-dialog';
import type { KoreanText } from '@/translations/korean-text';

import { codeOf, graphQLErrorsOf } from '../data/error-codes';

import { ErrorCode } from './error-code';
import { GENERIC_TEXT, OFFLINE_TEXT } from './failure-texts';

const isOffline = (error: GraphQLFormattedError) => codeOf(error) === ErrorCode.DEVICE_NETWORK_ERROR;

interface ReloadResult {
  data?: unknown;
  error?: ErrorLike | undefined;
}

/** Judges how a reload went and says so when it failed. */
export function useHandleQueryError() {
  const { t } = useTranslation();
  const alert = (failures: unknown[]) =>
    AlertDialog.error({
      title: t(failures.flatMap(graphQLErrorsOf).some(isOffline) ? OFFLINE_TEXT : GENERIC_TEXT),
    });
  return (reload: Promise<ReloadResult | readonly ReloadResult[] | undefined | void>) => {
    reload.then(
      (outcome) => {
        if (!outcome) return;
        const results = Array.isArray(outcome)
          ? (outcome as readonly ReloadResult[])
          : [outcome as ReloadResult];
        const failed = results.filter(({ data }) => !data);
        // The client hands over even the refusal of a device without a network as a result.
        if (failed.length > 0) alert(failed.map(({ error }) => error));
      },
      (failure: unknown) => alert([failure]),
    );
  };
}

export interface MutationErrorOptions {
  /** What to do for a code that the server gives. */
  handlers?: Record<string, (error: GraphQLFormattedError) => void>;
  /** Lifts the alerts above a bar at the bottom. */
  bottomOffset?: number;
}

/** Makes the handler of a mutation's failure: the first error that is offline or known decides. */
export function useCreateMutationErrorHandler({ handlers = {}, bottomOffset }: MutationErrorOptions = {}) {
  const { t } = useTranslation();
  return (failure: ErrorLike) => {
    const alert = (text: KoreanText) =>
      AlertDialog.error({ title: t(text), ...(bottomOffset !== undefined && { bottomOffset }) });

    for (const error of graphQLErrorsOf(failure)) {
      // No feature can put its own words in place of "offline".
      if (isOffline(error)) return alert(OFFLINE_TEXT);
      const code = codeOf(error);
      if (code !== undefined && Object.hasOwn(handlers, code)) return handlers[code]?.(error);
    }
    alert(GENERIC_TEXT);
  };
}

/** For work that is more than a mutation, such as an upload: tells the failures of both. */
export function useHandleFailure() {
  const { t } = useTranslation();
  const handleMutationError = useCreateMutationErrorHandler();
  return (failure: unknown) => {
    if (LinkError.is(failure) || graphQLErrorsOf(failure).length > 0)
      handleMutationError(failure as ErrorLike);
    else AlertDialog.error({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') });
  };
}

/** What to tell about a form that failed its check. */
export function getErrorMessage(error: unknown) {
  if (error instanceof z.ZodError && error.issues[0]) return error.issues[0].message;
  if (error instanceof Error) return error.message;
  return '문제가 발생했습니다. 나중에 다시 시도해 주세요.';
}
