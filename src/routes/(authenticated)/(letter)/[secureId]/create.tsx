export { CreateLetterScreen as default } from '@/letters/editor/create-letter-screen';
