/*
 * Holds the place of the cheer card while its data is missing, with a fixed height during loading
 * and a padded frame otherwise.
 */
import { CardFrame } from '@/design/card-frame';
import { NotThereYet } from '@/frame/errors/not-there-yet';

type CheerDashboardNotThereYetProps = Pick<Parameters<typeof NotThereYet>[0], 'isLoading' | 'onRetry'>;

export const CheerDashboardNotThereYet = (props: CheerDashboardNotThereYetProps) => (
  <CardFrame className={props.isLoading ? 'mx-4 h-[240px]' : 'mx-4 items-center p-4'}>
    <NotThereYet {...props} className="static z-0 flex-1" />
  </CardFrame>
);
