export { OthersMailboxLetterListScreen as default } from '@/letters/visited/others-mailbox-letter-list-screen';
