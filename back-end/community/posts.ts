/*
 * Answers the queries and mutations on community posts and resolves a post's fields. The paged
 * board lists start from boardPosts, which narrows the store to what the user may see there, then
 * filter further and hand the rest to cursorPage with a sort place. Creating and updating share
 * postFields, which throws before anything is stored. Posts live in context.store.data and are
 * changed in place, so views and edits show in later reads.
 */
import { communityGroup } from '../accounts/resolvers';
import { now } from '../clock';
import { requireUser, type Context } from '../context';
import type { Input } from '../input';
import { cursorPage, type Place } from '../paging';
import { invalidInput, notFound } from '../refusals';
import { nextId } from '../store';
import { imageAddress, imageName } from '../uploads';
import { refuseProhibitedWords } from '../words';

import { categories, findCategory, findTags, type Category } from './boards';
import type { NoticeFields, PostRecord } from './records';
import {
  boardOf,
  checkBoard,
  deleteOwn,
  isLike,
  isOnBoard,
  requireOwn,
  requireWriter,
  setLike,
  unlessDeleted,
  writer,
} from './rules';

/**
 * Both limits are inclusive: five images pass and a sixth is refused. Tags are counted after
 * repeats are removed.
 */
const MAX_IMAGES = 5;
const MAX_TAGS = 10;

/**
 * The id breaks ties between posts with the same createdAt, so a cursor can point at exactly one
 * post.
 */
const byCreation = ({ createdAt, id }: PostRecord): Place => [createdAt, id];

/** The posts of a board that the lists may show. Posts of blocked writers are among them: the app hides those. */
function boardPosts(isPublic: boolean, context: Context): PostRecord[] {
  // apartUserIds splits the users in two, and the comparison with isApart keeps a post only if its
  // writer is on the reader's side. With user 4 in the list and user 9 outside it, neither gets
  // the other's posts here, while two users on the same side do.
  const user = requireUser(context);
  const groupId = boardOf(isPublic, user);
  const { posts: all, apartUserIds } = context.store.data;
  const isApart = apartUserIds.includes(user.id);
  return all.filter(
    (post) =>
      post.status === 'ACTIVE' &&
      isOnBoard(post, groupId) &&
      apartUserIds.includes(post.writerId) === isApart,
  );
}

function hotPosts(
  { isPublic, ...page }: Input<'GetHotPostListInput'> & Input<'CursorPaginationInput'>,
  context: Context,
) {
  const { pickedPostIds } = context.store.data;
  // Picked posts outrank liked ones and keep the order of pickedPostIds. With picks [7, 3], post 7
  // has a heat of MAX_SAFE_INTEGER, post 3 one less, and an unpicked post with 12 likes has 12.
  const heatOf = ({ id, likeCount }: PostRecord) =>
    pickedPostIds.includes(id) ? Number.MAX_SAFE_INTEGER - pickedPostIds.indexOf(id) : likeCount;
  // An unpicked post without likes has a heat of 0 and drops out; a picked one stays even with no
  // likes. Notices are left out even when picked.
  const hot = boardPosts(isPublic, context).filter((post) => heatOf(post) > 0 && !post.notice);
  // The place uses the same heat as the filter, so picks and likes share one scale, and the id
  // parts posts with equal likes.
  return cursorPage(hot, page, (post) => [heatOf(post), post.id]);
}

/**
 * One match is enough: the title against title or the contents against contents, ignoring case. A
 * null or absent term matches nothing, so a search with neither term finds no posts.
 */
function findPosts({ title, contents }: Input<'SearchPostListInput'>) {
  const holds = (text: string, words: string | null | undefined) =>
    words != null && text.toLowerCase().includes(words.toLowerCase());
  return (post: PostRecord) => holds(post.title, title) || holds(post.contents, contents);
}

/** What the editor decides, checked. */
function postFields(
  input: Omit<Input<'CreatePostInput'>, 'categoryId'>,
  category: Category | undefined,
  context: Context,
) {
  // An unknown category arrives as undefined and is refused here, which lets both callers skip
  // their board check for it.
  if (!category || category.isNotice) throw invalidInput('Nobody can write in this category.');
  const title = input.title.trim();
  if (title === '' || input.contents.trim() === '') throw invalidInput('A post has a title and contents.');
  // Repeats are removed before counting, so twelve ids with three repeats count as nine and pass
  // the limit of ten.
  const tagIds = [...new Set(input.tagIds)];
  // Flattens the category's tag groups into one list of ids; a tag of another category is refused,
  // not dropped.
  const known = category.tagGroups.flatMap(({ subTags }) => subTags.map(({ id }) => id));
  if (tagIds.length > MAX_TAGS || tagIds.some((id) => !known.includes(id))) {
    throw invalidInput(`A post has up to ${MAX_TAGS} tags of its category.`);
  }
  if (input.images.length > MAX_IMAGES) throw invalidInput(`A post has up to ${MAX_IMAGES} images.`);
  // What is stored is the name that imageName gives for the address, not the address itself; the
  // images resolver builds an address again on reading. One address without a name refuses the
  // whole post.
  const images = input.images.map(({ url, caption }) => {
    const picture = imageName(context, url);
    if (picture === null) throw invalidInput('An image has an address.');
    return { picture, caption: caption ?? null };
  });
  // Captions are checked along with title and contents, an absent one as an empty text. This runs
  // before the return, so a refusal leaves the store untouched.
  refuseProhibitedWords([title, input.contents, ...images.map(({ caption }) => caption ?? '')]);
  // The title is stored trimmed, but the contents exactly as sent: trimming them above only tests
  // for emptiness.
  return { categoryId: category.id, title, contents: input.contents, tagIds, images };
}

/**
 * Builds a resolver for one notice field; it gives null for an ordinary post as well as for a
 * notice that lacks the field.
 */
const noticeField =
  <Field extends keyof NoticeFields>(field: Field) =>
  ({ notice }: PostRecord) =>
    notice?.[field] ?? null;

export const posts = {
  Query: {
    getMainCategoryList(_: unknown, { isPublic }: { isPublic: boolean }, context: Context) {
      const groupId = boardOf(isPublic, requireUser(context));
      // The id handed out is one above the groupId that categories carry, so group 2 goes out as
      // 3. The two numbers must not be mixed up.
      return [{ id: groupId + 1, subCategories: categories.filter((other) => other.groupId === groupId) }];
    },

    getTagGroupList(_: unknown, { subCategoryId }: { subCategoryId: number }, context: Context) {
      requireUser(context);
      const category = categories.find(({ id }) => id === subCategoryId);
      if (!category) throw notFound('Category');
      return category.tagGroups;
    },

    // Pinned notices stand above every list, so no list repeats them.
    getPostList(_: unknown, { data }: { data: Input<'GetPostListInput'> }, context: Context) {
      // Without a category all notices are left out; within one, only the pinned ones are, and an
      // unpinned notice is listed among the posts.
      const wanted = boardPosts(data.isPublic, context).filter(({ categoryId, notice }) =>
        data.categoryId == null ? !notice : categoryId === data.categoryId && !notice?.pinType,
      );
      const { rows, pageInfo } = cursorPage(wanted, data, byCreation);
      return { postList: rows, pageInfo };
    },

    searchPostList(_: unknown, { data }: { data: Input<'SearchPostListInput'> }, context: Context) {
      const found = boardPosts(data.isPublic, context).filter(findPosts(data));
      const { rows, pageInfo } = cursorPage(found, data, byCreation);
      return { postList: rows, pageInfo };
    },

    getHotPostList: (_: unknown, { data }: { data: Input<'GetHotPostListInput'> }, context: Context) =>
      hotPosts(data, context).rows,

    getHotCategoryPostList(
      _: unknown,
      { data }: { data: Input<'GetHotCategoryPostListInput'> },
      context: Context,
    ) {
      const { rows, pageInfo } = hotPosts(data, context);
      return { postList: rows, pageInfo };
    },

    getPinnedNoticePostList(
      _: unknown,
      { pinType, communityGroupId }: { pinType: Input<'PinType'>; communityGroupId?: number | null },
      context: Context,
    ) {
      requireUser(context);
      // The user is required first, so a request without a group still needs a signed-in user
      // before it gets the empty list.
      if (communityGroupId == null) return [];
      return context.store.data.posts.filter(
        (post) =>
          post.status === 'ACTIVE' && post.notice?.pinType === pinType && isOnBoard(post, communityGroupId),
      );
    },

    getPost(_: unknown, { postId }: { postId: number }, context: Context) {
      const user = requireUser(context);
      const { posts: all, postViews } = context.store.data;
      const post = all.find(({ id }) => id === postId);
      // A view counts once per user: the first reading records the pair and raises viewCount,
      // later ones find the pair and change nothing. An unknown id records nothing and returns
      // undefined.
      if (post && !postViews.some((view) => view.postId === postId && view.userId === user.id)) {
        postViews.push({ userId: user.id, postId });
        post.viewCount += 1;
      }
      return post;
    },

    getMyPostList(_: unknown, { data }: { data: Input<'GetMyPostListInput'> }, context: Context) {
      const user = requireUser(context);
      // Goes to the store directly instead of through boardPosts, so the user's posts from all
      // boards come together.
      const own = context.store.data.posts.filter(
        ({ writerId, status }) => writerId === user.id && status === 'ACTIVE',
      );
      const { rows, pageInfo } = cursorPage(own, data, byCreation);
      return { postList: rows, pageInfo };
    },
  },

  Mutation: {
    createPost(_: unknown, { data: input }: { data: Input<'CreatePostInput'> }, context: Context) {
      const user = requireWriter(context);
      const { data } = context.store;
      const category = categories.find(({ id }) => id === input.categoryId);
      // The board is checked only for a category that exists; an unknown one falls through to
      // postFields, which refuses it.
      if (category) checkBoard(category.groupId, user);
      // postFields throws while this object is being built, so a refused input never reaches the
      // push below.
      const post: PostRecord = {
        id: nextId(data.posts),
        writerId: user.id,
        status: 'ACTIVE',
        ...postFields(input, category, context),
        createdAt: now().toISOString(),
        likeCount: 0,
        viewCount: 0,
        showComment: true,
        notice: null,
      };
      data.posts.push(post);
      return post;
    },

    updatePost(_: unknown, { data: input }: { data: Input<'UpdatePostInput'> }, context: Context) {
      const post = requireOwn(context.store.data.posts, input.postId, requireWriter(context));
      const category = categories.find(({ id }) => id === input.categoryId);
      // The new category may differ from the old one only within the same board; an unknown
      // category is left to postFields.
      if (category && !isOnBoard(post, category.groupId)) throw invalidInput('A post stays on its board.');
      // postFields has finished before Object.assign starts, so a refused edit leaves the post as
      // it was. Only the fields it returns are overwritten: likes, views, createdAt and notice
      // stay.
      return Object.assign(post, postFields(input, category, context));
    },

    deletePost: (_: unknown, { data }: { data: Input<'DeletePostInput'> }, context: Context) =>
      deleteOwn(context.store.data.posts, data.postId, requireWriter(context)),

    likePost: (_: unknown, { postId }: { postId: number }, context: Context) =>
      setLike('posts', 'postLikes', postId, true, context),

    // Differs from likePost only in the flag: both work on the same postLikes, with no separate
    // tally of dislikes here.
    dislikePost: (_: unknown, { postId }: { postId: number }, context: Context) =>
      setLike('posts', 'postLikes', postId, false, context),
  },

  Post: {
    writer,
    title: unlessDeleted(({ title }: PostRecord) => title, ''),
    contents: unlessDeleted(({ contents }: PostRecord) => contents, ''),
    images: unlessDeleted(
      ({ images }: PostRecord, context) =>
        images.map(({ picture, caption }) => ({ url: imageAddress(context, picture), caption })),
      [],
    ),
    thumbnailImageUrl: unlessDeleted(
      ({ notice }: PostRecord, context) => imageAddress(context, notice?.thumbnail ?? null),
      null,
    ),
    category: ({ categoryId }: PostRecord) => findCategory(categoryId),
    communityGroup: ({ categoryId }: PostRecord) => communityGroup(findCategory(categoryId).groupId),
    subTags: ({ tagIds }: PostRecord) => findTags(tagIds),
    isLike: isLike('postLikes'),
    // Counted from the replies at each reading, not kept on the post, so a reply that stops being
    // ACTIVE leaves the count by itself.
    replyCount: ({ id }: PostRecord, _: unknown, { store }: Context) =>
      store.data.replies.filter(({ postId, status }) => postId === id && status === 'ACTIVE').length,
    isNotice: ({ notice }: PostRecord) => notice !== null,
    badgeType: noticeField('badgeType'),
    eventStartDate: noticeField('eventStartDate'),
    eventEndDate: noticeField('eventEndDate'),
  },
};
