import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BenefitHome } from './benefit-home';
import { BenefitList, type BenefitListProps } from './benefit-list';

/** No tab bar lies below the list. */
function List(props: BenefitListProps) {
  const { bottom } = useSafeAreaInsets();
  return <BenefitList.Root contentContainerStyle={{ paddingBottom: bottom }} {...props} />;
}

/** The benefit tab's content as a screen of its own. It doesn't count as a visit of the tab. */
export const BenefitHomeStackScreen = () => <BenefitHome list={List} />;
