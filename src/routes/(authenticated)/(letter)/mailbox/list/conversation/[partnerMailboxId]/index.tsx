export { ConversationScreen as default } from '@/letters/lists/conversation/conversation-screen';
