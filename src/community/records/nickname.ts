interface Writer {
  isDeleted: boolean;
  nickname: string | null;
}

/** What a writer is called on screen. */
export function getNickname({ isDeleted, nickname }: Writer) {
  if (isDeleted) return '탈퇴한 유저';
  return nickname ?? '익명의 유저';
}
