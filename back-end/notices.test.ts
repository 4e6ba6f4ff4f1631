/*
 * Calls the notice query directly on a list of four, with no server, and checks which one it picks
 * by group and by publication.
 */
import { notices } from './notices';

const notice = (id: number, isPublished: boolean, communityGroupId: number | null) => ({
  id,
  isPublished,
  communityGroupId,
});
const store = {
  data: { notices: [notice(1, true, null), notice(2, true, 4), notice(3, true, 2), notice(4, false, null)] },
};
type Arguments = Parameters<typeof notices.Query.getLatestToastNotice>;

test.each([
  [{ communityGroupId: 2, isPublished: true }, 3],
  [{ communityGroupId: 4 }, 2],
  [{ communityGroupId: 1, isPublished: true }, 1],
  [{}, 1],
  [{ communityGroupId: 2, isPublished: false }, 4],
])('of the notices for %j the newest is %i', (given, id) => {
  // The resolver reads nothing but `store` here; once it needs more of the context, this cast will
  // hide that from the compiler.
  const context = { store } as unknown as Arguments[2];
  expect(notices.Query.getLatestToastNotice(null, given, context)?.id).toBe(id);
});
