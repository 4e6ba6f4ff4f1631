/*
 * Checks which single message a writer gets for each kind of incomplete post, and that parsing
 * trims only the title. Each row changes a valid post, and both schemas must answer alike.
 */
import { getErrorMessage } from '@/frame/errors/handlers';

import { createPostFormSchema, editPostFormSchema } from './post-form-schema';

const image = (status: string) => ({ id: status, uri: 'a', uploadedUrl: null, caption: '', status });
const whole = {
  community: { id: 0, name: '라운지' },
  subCategory: { id: 1, name: '수다' },
  subTags: [],
  title: ' 제목 ',
  contents: ' 내용 ',
  images: [image('SUCCESS')],
};
const BOTH = '제목과 내용을 입력해 주세요.';
const TITLE = '제목을 입력해 주세요.';

// Several rows break more than one rule on purpose, which pins down the order of the messages:
// board, category, pictures, then text. Contents of one space are not empty, so with an empty
// title they give TITLE and not BOTH.
test.each([
  [
    'nothing chosen',
    { community: null, subCategory: null, images: [image('UPLOADING')] },
    '커뮤니티를 선택해 주세요.',
  ],
  ['no category', { subCategory: null, title: '' }, '카테고리를 선택해 주세요.'],
  [
    'a picture under way',
    { images: [image('SUCCESS'), image('UPLOADING')], title: '' },
    '이미지를 올리고 있어요.',
  ],
  [
    'a failed picture first',
    { images: [image('ERROR'), image('UPLOADING')] },
    '업로드에 실패한 사진을 다시 올려주세요.',
  ],
  ['no text', { title: ' ', contents: '' }, BOTH],
  ['contents of spaces without a title', { title: '', contents: ' ' }, TITLE],
  ['no title', { title: ' ' }, TITLE],
  ['contents of spaces', { contents: ' \n' }, '내용을 입력해 주세요.'],
])('%s is refused', (_, changes, message) => {
  const values = { ...whole, ...changes };
  expect(getErrorMessage(createPostFormSchema.safeParse(values).error)).toBe(message);
  // The edit schema knows no board, so the row without one is checked against the create schema
  // only.
  if (values.community) expect(getErrorMessage(editPostFormSchema.safeParse(values).error)).toBe(message);
});

test('only the title loses the spaces around it', () => {
  expect(createPostFormSchema.parse(whole)).toMatchObject({ title: '제목', contents: ' 내용 ' });
});
