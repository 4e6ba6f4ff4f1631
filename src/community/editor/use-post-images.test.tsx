/*
 * Runs usePostImages in a real form with a faked upload, and ends each upload by hand while the
 * list changes around it. It shows that results find their picture by id, not by its place in the
 * list.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { createTestClient } from '@/frame/testing/test-client';
import { uploadImage } from '@/frame/upload/upload-image';

import { usePostField } from './post-form';
import { usePostImages } from './use-post-images';

jest.mock('@/frame/upload/upload-image', () => ({ uploadImage: jest.fn() }));

test('an upload belongs to its picture, whatever was taken out or described meanwhile', async () => {
  // The resolver of each running upload by its uri, so the test decides when and how each one
  // ends.
  const ends: Record<string, (address: string | Promise<never>) => void> = {};
  jest.mocked(uploadImage).mockImplementation((_, uri) => new Promise((resolve) => (ends[uri] = resolve)));
  const { client } = createTestClient({});
  function Wrapper({ children }: { children: ReactNode }) {
    return (
      <ApolloProvider client={client}>
        <FormProvider {...useForm({ defaultValues: { images: [] } })}>{children}</FormProvider>
      </ApolloProvider>
    );
  }
  const { result } = renderHook(() => ({ ...usePostImages(), images: usePostField('images')[0] }), {
    wrapper: Wrapper,
  });
  // Reads the list at the time of the call, so an index means the place after all changes so far.
  const idOf = (index: number) => result.current.images[index]?.id ?? '';

  act(() => result.current.add(['a', 'b', 'c'].map((uri) => ({ uri, width: 3, height: 2 }))));
  // Resolving with a rejected promise makes the upload itself fail, so one resolver serves both
  // outcomes.
  await act(async () => ends['a']?.(Promise.reject(new Error())));
  await act(async () => ends['b']?.('stored b'));
  expect(result.current.images.map(({ status }) => status)).toEqual(['ERROR', 'SUCCESS', 'UPLOADING']);
  act(() => result.current.describe(idOf(1), '설명'));
  // Takes out the first picture while c is still uploading: c moves from index 2 to 1 before its
  // result arrives.
  act(() => result.current.remove(idOf(0)));
  await act(async () => ends['c']?.('stored c'));
  expect(result.current.images).toMatchObject([
    { uri: 'b', status: 'SUCCESS', uploadedUrl: 'stored b', caption: '설명' },
    { uri: 'c', status: 'SUCCESS', uploadedUrl: 'stored c', caption: '' },
  ]);
});
