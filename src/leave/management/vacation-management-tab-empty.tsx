/*
 * Fills a management tab that has nothing to list with a centred drawing and the sentence that the
 * tab passes in.
 */
import { DotsBear } from '@/design/art/bear';
import { FullScreenCentered } from '@/design/full-screen-centered';
import { Text } from '@/design/text/text';

export function VacationManagementTabEmpty({ description }: { description: string }) {
  return (
    <FullScreenCentered className="z-0 gap-[19px]">
      <DotsBear />
      <Text className="font-semibold text-title1 text-semantic-text-alternative">{description}</Text>
    </FullScreenCentered>
  );
}
