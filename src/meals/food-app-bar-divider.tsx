/*
 * Gives the sub app bar's divider the strong line colour.
 */
import { SubAppBarDivider } from '@/design/app-bar/sub-app-bar';

export const FoodAppBarDivider = () => <SubAppBarDivider className="bg-semantic-line-strong" />;
