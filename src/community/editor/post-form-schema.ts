import { z } from 'zod';

const choice = (message?: string) => z.object({ id: z.number().int(), name: z.string() }, message);

const imageSchema = z
  .object({
    /** Stays with the picture, wherever it stands in the list. */
    id: z.string(),
    /** The picture to show. A stored one may have lost its address. */
    uri: z.string().nullable(),
    /** Width by height, where it is known before the picture has come. */
    aspectRatio: z.number().optional(),
    /** Its address once it is uploaded. */
    uploadedUrl: z.string().nullable(),
    caption: z.string(),
    status: z.enum(['UPLOADING', 'SUCCESS', 'ERROR']),
  })
  .refine(({ status }) => status !== 'UPLOADING', '이미지를 올리고 있어요.')
  .refine(({ status }) => status !== 'ERROR', '업로드에 실패한 사진을 다시 올려주세요.');

// People are told the first problem only: the order of the fields is the order of the problems.
const fields = {
  subCategory: choice('카테고리를 선택해 주세요.'),
  subTags: z.array(choice()),
  images: z.array(imageSchema),
  title: z.string().trim(),
  contents: z.string(),
};

function checkTexts(
  { title, contents }: { title: string; contents: string },
  context: z.RefinementCtx<{ title: string; contents: string }>,
) {
  const refuse = (message: string) => context.addIssue({ code: 'custom', message });
  if (title === '') refuse(contents === '' ? '제목과 내용을 입력해 주세요.' : '제목을 입력해 주세요.');
  else if (contents.trim() === '') refuse('내용을 입력해 주세요.');
}

export const editPostFormSchema = z.object(fields).superRefine(checkTexts);

export const createPostFormSchema = z
  .object({ community: choice('커뮤니티를 선택해 주세요.'), ...fields })
  .superRefine(checkTexts);

export type CheckedPost = z.output<typeof editPostFormSchema>;

type Nullable<Fields, Names extends keyof Fields> = {
  [Name in keyof Fields]: Fields[Name] | (Name extends Names ? null : never);
};

/** What stands in the editor, right or wrong. */
export type PostFormValues = Nullable<z.input<typeof createPostFormSchema>, 'community' | 'subCategory'>;
export type PostFormImage = PostFormValues['images'][number];

/** What the back-end is told of a post, new or changed. */
export const toPostInput = ({ subCategory, subTags, title, contents, images }: CheckedPost) => ({
  categoryId: subCategory.id,
  contents,
  title,
  tagIds: subTags.map(({ id }) => id),
  images: images.map(({ uploadedUrl, caption }) => ({ url: uploadedUrl, caption })),
});
