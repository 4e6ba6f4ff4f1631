export { MailboxListScreen as default } from '@/letters/lists/mailbox-list/mailbox-list-screen';
