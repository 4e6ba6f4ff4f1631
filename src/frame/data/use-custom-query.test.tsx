import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { type Answers, draw, refusal } from '../testing/draw';

import { graphql } from './graphql';
import { useCustomQuery } from './use-custom-query';

const query = graphql(`
  query GetMailboxName {
    getMyMailbox {
      id
      name
    }
  }
`);

function Name() {
  const { data, error, refetch } = useCustomQuery(query);
  return (
    <Text onPress={() => void refetch().catch(() => undefined)}>
      {data?.getMyMailbox.name ?? (error ? 'failed' : 'loading')}
    </Text>
  );
}

test.each([
  ['fails on its way', new Error('lost'), '하나', '둘'],
  ['finds no network', refusal('DEVICE_NETWORK_ERROR'), '하나', '둘'],
  ['ends in an error of the server', refusal('INTERNAL_SERVER_ERROR'), '하나', '둘'],
  ['finds nothing', refusal('MAILBOX_NOT_FOUND_ERROR'), 'failed', 'failed'],
])('what is there when a refresh %s', async (_, failure, then, afterChange) => {
  const answers: Answers = { getMyMailbox: { id: 1, name: '하나' } };
  const { client, sent } = await draw(<Name />, answers);
  answers.getMyMailbox = failure;
  fireEvent.press(screen.getByText('하나'));
  await waitFor(() => expect(sent('GetMailboxName')).toHaveLength(2));
  expect(await screen.findByText(then)).toBeVisible();
  act(() => void client.cache.modify({ id: 'Mailbox:1', fields: { name: () => '둘' } }));
  const text = await screen.findByText(afterChange);

  answers.getMyMailbox = { id: 1, name: '셋' };
  fireEvent.press(text);
  expect(await screen.findByText('셋')).toBeVisible();
});

test('without anything kept, a failure is a failure', async () => {
  await draw(<Name />, { getMyMailbox: new Error('lost') });
  expect(await screen.findByText('failed')).toBeVisible();
});
