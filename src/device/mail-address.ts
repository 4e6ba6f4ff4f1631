/**
 * Builds a mailto address; subject and body are percent-encoded, the recipient goes in unchanged.
 */
export interface Mail {
  to: string;
  subject: string;
  body: string;
}

export const mailAddress = ({ to, subject, body }: Mail) =>
  `mailto:${to}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;
