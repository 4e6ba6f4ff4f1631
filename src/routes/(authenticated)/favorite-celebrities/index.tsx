export { FavoriteCelebritiesScreen as default } from '@/cheer/favorites/favorite-celebrities-screen';
