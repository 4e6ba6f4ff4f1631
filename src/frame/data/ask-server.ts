import type { ApolloClient, ObservableQuery } from '@apollo/client';

/** The most rows that the server gives at once. */
const MAX_ROWS = 100;

let isAnswerDue = false;

/** Rows of a paged list: the answer's one field, or what stands beside its `pageInfo`. */
function countRows(data: object) {
  const [field] = Object.values(data) as unknown[];
  const rows = Array.isArray(field) ? field : Object.values(field ?? {}).find(Array.isArray);
  return rows?.length ?? 0;
}

/** Loads a list with its further pages: cut off, they would take along the place of whoever reads there. */
function reloadGrown(client: ApolloClient, { options: { query }, variables }: ObservableQuery, data: object) {
  const { limit = Infinity, ...rest } = (variables['data'] ?? {}) as { limit?: number };
  const count = countRows(data);
  if (count <= limit) return undefined;
  const grown = { ...variables, data: { ...rest, limit: Math.min(count, MAX_ROWS) } };
  return client.query({ query, variables: grown, fetchPolicy: 'no-cache' }).then((answer) => {
    if (answer.data) client.writeQuery({ query, variables, data: answer.data, overwrite: true });
    return answer;
  });
}

/** Loads all that is shown anew, for when only the server knows how things stand. */
export async function askServer(client: ApolloClient) {
  isAnswerDue = true;
  const { results } = client.refetchQueries({
    include: 'active',
    onQueryUpdated: (shown, { result }) => reloadGrown(client, shown, result ?? {}) ?? shown.refetch(),
  });
  const answers = await Promise.allSettled(results);
  if (answers.some((answer) => answer.status === 'fulfilled' && answer.value.data)) isAnswerDue = false;
}

/** Asks again, now that the network is back, what was asked in vain. */
export const askServerAgain = (client: ApolloClient) => void (isAnswerDue && askServer(client));
