/*
 * Finds the sensitive words of a board in a text. The words live in a table by group; a Zod schema
 * built for the group carries the matches in a custom issue, and checkWarningWords reads them back
 * into a plain result. Callers can thus use either the schema or the simple check.
 */
import { z } from 'zod';

import { CommunityGroup } from '../records/community-group';

/** Words that a board treats as sensitive, in the order in which they are told. */
const WARNING_WORDS_BY_GROUP: Record<CommunityGroup, readonly string[]> = {
  [CommunityGroup.라운지]: [],
  [CommunityGroup.병사]: [],
  [CommunityGroup.곰신]: ['미성년자', '미성년', '고등학생', '고딩', '여고생', '남고생'],
  [CommunityGroup.가족]: [],
  [CommunityGroup.직업군인]: [],
  [CommunityGroup.연예인팬]: [],
  [CommunityGroup.연예인팬글로벌]: [],
  [CommunityGroup.지인]: [],
};
const DEFAULT_WARNING_WORDS: readonly string[] = [];

type Group = number | null | undefined;

/**
 * A missing group gets the default list, and a number outside the table, such as 99, gets an empty
 * one, so any text passes there.
 */
const wordsOf = (group: Group) =>
  group == null ? DEFAULT_WARNING_WORDS : (WARNING_WORDS_BY_GROUP[group as CommunityGroup] ?? []);

type WarningWordCheck = { isValid: true } | { isValid: false; warningWords: string[] };

class WarningWordValidator {
  createSchema(communityGroupId: Group) {
    return z.string().superRefine((text, context) => {
      // Matches substrings, so overlapping words are all reported: "미성년자" also yields "미성년". A
      // space inside a word, as in "미성 년", prevents the match.
      const warningWords = wordsOf(communityGroupId).filter((word) => text.includes(word));
      if (warningWords.length === 0) return;
      context.addIssue({
        code: 'custom',
        message: `경고어 '${warningWords.join("', '")}'를 포함할 수 없습니다.`,
        params: { warningWords },
      });
    });
  }

  validate(text: string, communityGroupId: Group) {
    return this.createSchema(communityGroupId).safeParse(text);
  }

  /**
   * Issues of other kinds, such as a wrong type, carry no words and add nothing.
   */
  getWarningWords(error: z.ZodError): string[] {
    const words = error.issues.flatMap((issue) =>
      issue.code === 'custom' ? ((issue.params?.['warningWords'] as string[] | undefined) ?? []) : [],
    );
    // The set removes duplicates across issues and keeps the order of first appearance.
    return [...new Set(words)];
  }

  checkWarningWords({ text, communityGroupId }: { text: string; communityGroupId: Group }): WarningWordCheck {
    const check = this.validate(text, communityGroupId);
    return check.success
      ? { isValid: true }
      : { isValid: false, warningWords: this.getWarningWords(check.error) };
  }
}

export const warningWordValidator = new WarningWordValidator();
