import { useState } from 'react';

import { useIsMe } from '@/frame/session/current-user';

/**
 * What an editor may open of a post or reply: one's own, unless it is deleted. Whatever becomes of it afterwards, the
 * text under the pen stays.
 */
export function useEditedText<Text extends { status: string; writer: { id: number } }>(
  text: Text | null | undefined,
) {
  const isOwn = useIsMe(text?.writer.id);
  const [edited, setEdited] = useState<Text>();
  if (!edited && text && isOwn && text.status === 'ACTIVE') setEdited(text);
  return edited;
}
