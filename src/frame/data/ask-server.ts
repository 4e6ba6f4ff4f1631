import type { ApolloClient } from '@apollo/client';

let isAnswerDue = false;

/** Loads all that is shown anew, for when only the server knows how things stand. */
export async function askServer(client: ApolloClient) {
  isAnswerDue = true;
  const answers = await Promise.allSettled(client.refetchQueries({ include: 'active' }).results);
  if (answers.some((answer) => answer.status === 'fulfilled' && answer.value.data)) isAnswerDue = false;
}

/** Asks again, now that the network is back, what was asked in vain. */
export const askServerAgain = (client: ApolloClient) => void (isAnswerDue && askServer(client));
