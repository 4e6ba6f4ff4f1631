export { OthersMailboxScreen as default } from '@/letters/visited/others-mailbox-screen';
