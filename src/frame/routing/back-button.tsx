import { SubAppBarLeftBackButton } from '@/design/app-bar/sub-app-bar';

import { useLeaveScreen } from './use-leave-screen';

/** Leads back from the screen whose bar it stands in. A quick second press doesn't leave the one beneath, too. */
export const BackButton = () => <SubAppBarLeftBackButton onPress={useLeaveScreen()} />;
