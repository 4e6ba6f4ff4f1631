export { EditMailboxScreen as default } from '@/letters/mailbox/edit/edit-mailbox-screen';
