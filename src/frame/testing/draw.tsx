import { ApolloProvider } from '@apollo/client/react';
import { PortalHost } from '@rn-primitives/portal';
import { act, render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';

import { type Answers, createTestClient } from './test-client';

export { type Answers, createTestClient, never, refusal } from './test-client';

/**
 * Draws a component that asks the back-end, with dialogs, and waits for the first answers.
 *
 *     const { sent } = await draw(<Posts />, { getPosts: [{ id: 1, title: '안녕' }], likePost: refusal('DELETED') });
 */
export async function draw(element: ReactElement, answers: Answers = {}) {
  const { client, sent } = createTestClient(answers);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>
      {children}
      <PortalHost />
    </ApolloProvider>
  );
  render(element, { wrapper });
  await act(async () => undefined);
  return { client, sent };
}
