export { MyMailboxScreen as default } from '@/letters/mailbox/my-mailbox-screen';
