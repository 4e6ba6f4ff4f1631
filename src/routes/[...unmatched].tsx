export { UnmatchedError as default } from '@/frame/gates/unmatched-error';
