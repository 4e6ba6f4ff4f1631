/*
 * Makes the icon for sending by filling Lucide's outlined one.
 */
import SendOutline from 'lucide-react-native/icons/send-horizontal';

import { filled } from '@/design/icon';

export const SendIcon = filled(SendOutline);
