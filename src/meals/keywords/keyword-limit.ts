/** How many keywords a user can keep. */
export const useKeywordLimit = () => 100;

export function useKeywordData(count: number) {
  const KEYWORD_LIMIT = useKeywordLimit();
  const addableKeywordCount = KEYWORD_LIMIT - count;
  return { KEYWORD_LIMIT, addableKeywordCount, isKeywordAddable: addableKeywordCount > 0 };
}
