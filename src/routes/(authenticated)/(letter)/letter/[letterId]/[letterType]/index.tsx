export { LetterReaderScreen as default } from '@/letters/reader/letter-reader-screen';
