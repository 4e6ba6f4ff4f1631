export { UnpublishedScreen as default } from '@/benefits/unpublished/unpublished-screen';
