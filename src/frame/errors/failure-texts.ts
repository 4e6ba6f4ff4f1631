/**
 * Holds the translation keys of the two alerts for failed requests.
 */
export const OFFLINE_TEXT = '인터넷에 연결되어 있지 않아요.\n연결 상태를 확인하고 다시 시도해주세요.';
export const GENERIC_TEXT = '시스템에 잠깐 문제가 생겼어요.\n잠시 후 다시 시도해주세요.';
