/** The lists through which a letter is reached. */
export const LETTER_TYPE = { RECEIVED: 'received', SENT: 'sent', CONVERSATION: 'conversation' } as const;
export type LetterType = (typeof LETTER_TYPE)[keyof typeof LETTER_TYPE];

/** As the platform's text fields count: a character beyond the basic plane counts twice. */
export const CONTENT_MAX_LENGTH = 3000;
export const NAME_MAX_LENGTH = 7;

export const LETTER_PAPER_SHADOW = '2px 2px 4px 0px rgba(0, 0, 0, 0.18), 0px 1px 2px 0px rgba(0, 0, 0, 0.08)';

/** A back paper of the service, or a photo from the phone that isn't uploaded yet. */
export type BackLetterPaperChoice = { type: 'preset'; id: number } | { type: 'custom'; uri: string };

/** A letter as the person is writing it: names may be empty or padded, papers not chosen yet. */
export interface EditModeFormValues {
  to: string;
  from: string;
  content: string;
  frontLetterPaperId: number | undefined;
  backLetterPaper: BackLetterPaperChoice | undefined;
}
