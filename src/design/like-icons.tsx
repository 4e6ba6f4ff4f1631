import LikeIcon from 'lucide-react-native/icons/thumbs-up';

import { filled } from './icon';

export { LikeIcon };

export const LikedIcon = filled(LikeIcon);
