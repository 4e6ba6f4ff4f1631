/*
 * Builds the filled heart once, when the module loads.
 */
import HeartIcon from 'lucide-react-native/icons/heart';

import { filled } from '@/design/icon';

export const FilledHeartIcon = filled(HeartIcon);
