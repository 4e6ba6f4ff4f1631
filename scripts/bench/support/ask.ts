/*
 * Signs in with a development token and returns a function that sends GraphQL queries with the
 * access token it got. The token lives in the closure, so callers pass only the query and its
 * variables.
 */
import type { BackEnd } from '../../../journeys/support/back-end';

/** Signs somebody in at the back-end, to ask it for things without the app. */
export async function askAs(backEnd: BackEnd, email: string) {
  const ask = async (query: string, variables: object, token?: string): Promise<unknown> => {
    const response = await fetch(`${backEnd.address}/graphql`, {
      method: 'POST',
      headers: { 'content-type': 'application/json', ...(token && { authorization: `Bearer ${token}` }) },
      body: JSON.stringify({ query, variables }),
    });
    const { data, errors } = (await response.json()) as { data: unknown; errors?: unknown };
    // GraphQL reports failures inside the answer, which fetch doesn't reject, so they are thrown
    // here.
    if (errors) throw new Error(JSON.stringify(errors));
    return data;
  };
  const { loginV2 } = (await ask(
    'mutation ($token: String!) { loginV2(data: { authProvider: GOOGLE, token: $token }) { accessToken } }',
    { token: `dev:${email}` },
  )) as { loginV2: { accessToken: string } };
  return (query: string, variables: object) => ask(query, variables, loginV2.accessToken);
}
