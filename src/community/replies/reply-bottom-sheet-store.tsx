import { createProvidedStore } from '@/frame/storage/provided';

interface SelectedReply {
  postId: number;
  replyId: number;
  replyParentReplyId: number | null;
  replyWriterId: number;
  replyWriterNickname: string;
  replyWriterIsBlocked: boolean;
}

interface ReplyBottomSheetStore {
  selected: SelectedReply | null;
  actions: { setSelectedReply: (reply: SelectedReply) => void };
}

const { Provider, useSelect } = createProvidedStore<ReplyBottomSheetStore>(
  'Missing ReplyBottomSheetStoreProvider',
  () => (set) => ({
    selected: null,
    actions: { setSelectedReply: (selected) => set({ selected }) },
  }),
);

const useField = <Field extends keyof SelectedReply>(field: Field) =>
  useSelect(({ selected }) => selected?.[field] ?? null);

/** Remembers for one screen the reply whose menu was opened last. */
export const ReplyBottomSheetStoreProvider = Provider;
export const useReplySheetActions = () => useSelect((state) => state.actions);

export const useSelectedPostId = () => useField('postId');
export const useSelectedReplyId = () => useField('replyId');
export const useSelectedReplyParentReplyId = () => useField('replyParentReplyId');
export const useSelectedReplyWriterId = () => useField('replyWriterId');
export const useSelectedReplyWriterNickname = () => useField('replyWriterNickname');
export const useSelectedReplyWriterIsBlocked = () => useField('replyWriterIsBlocked');
