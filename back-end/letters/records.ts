export interface MailboxRecord {
  id: number;
  /** Public address, which says nothing about the id. */
  secureId: string;
  userId: number;
  name: string;
  /** Name of the picture under the images' address. */
  picture: string | null;
}

export interface LetterRecord {
  id: number;
  fromMailboxId: number;
  toMailboxId: number;
  fromName: string;
  toName: string;
  content: string;
  frontPaperId: number;
  /** Null when the back is the writer's own photo. */
  backPaperId: number | null;
  backPicture: string | null;
  createdAt: string;
  shippingAt: string;
  scheduledArrivalAt: string;
  openedAt: string | null;
  isDeletedBySender: boolean;
  isDeletedByReceiver: boolean;
}

export interface LetterData {
  mailboxes: MailboxRecord[];
  letters: LetterRecord[];
  /** Who has found a mailbox by its address, and so may write to it. */
  mailboxVisits: { userId: number; mailboxId: number }[];
}
