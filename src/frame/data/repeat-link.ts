import { ApolloLink } from '@apollo/client';
import { print } from '@apollo/client/utilities';
import { Kind } from 'graphql';
import { tap } from 'rxjs';

import { randomUuid } from '@/device/random-uuid';

type Form = string | undefined;

/** By form, the keys of changes that may have been made, though no answer came. */
const doubts = new Map<Form, Map<string, string>>();

/** From now on, the same sent again is another record, also where an answer is still awaited. */
export const endDoubts = () => doubts.clear();

/** Has the same sent again from these forms be another record. */
export function leaveForms(isLeft: (form: string) => boolean) {
  for (const form of doubts.keys()) if (form !== undefined && isLeft(form)) doubts.delete(form);
}

let getOpenForm = (): Form => undefined;

/** Has the link learn which form is open: one that is left and opened anew must count as another. */
export const watchForms = (getKey: typeof getOpenForm) => void (getOpenForm = getKey);

const fieldOf = ({ query }: ApolloLink.Operation) => {
  const [operation] = query.definitions;
  const [field] = operation?.kind === Kind.OPERATION_DEFINITION ? operation.selectionSet.selections : [];
  return field?.kind === Kind.FIELD ? field.name.value : '';
};

/**
 * Gives each change that makes a record a key, and the same key when the same form sends it again after silence or a
 * broken connection: the server then answers what it has made already. Two records are better than a success that
 * made none, so a doubt ends early.
 */
export const repeatLink = new ApolloLink((operation, forward) => {
  // The link for turns sees to their answers.
  if ('inTurn' in operation.getContext()) return forward(operation);
  const field = fieldOf(operation);
  // It may be the record in doubt that goes or becomes another.
  if (/^(delete|update)/.test(field)) endDoubts();
  if (!/^(create|purchase)/.test(field)) return forward(operation);

  const form = getOpenForm();
  const ownDoubts = doubts.get(form) ?? new Map<string, string>();
  doubts.set(form, ownDoubts);
  const change = JSON.stringify([print(operation.query), operation.variables]);
  const key = ownDoubts.get(change) ?? randomUuid();
  // Another one beside it is meant as a second record.
  ownDoubts.delete(change);
  operation.setContext(({ headers }) => ({ headers: { ...headers, 'idempotency-key': key } }));
  const keep = () => ownDoubts.set(change, key);
  // A refusal, too, may have come before the server looked for the key.
  return forward(operation).pipe(tap({ next: ({ errors }) => errors && keep(), error: keep }));
});
