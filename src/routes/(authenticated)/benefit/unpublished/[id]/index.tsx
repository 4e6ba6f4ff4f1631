export { UnpublishedDetailScreen as default } from '@/benefits/unpublished/unpublished-detail-screen';
