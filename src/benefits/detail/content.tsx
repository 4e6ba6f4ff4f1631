/*
 * Fills the middle of the benefit page with the viewer for the benefit's content address, or with
 * an error if it has none. The head goes to the viewer as its header, the reactions and
 * precautions as its footer, so in the error case none of them appears.
 */
import { View } from 'react-native';

import { FullScreenCentered } from '@/design/full-screen-centered';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { CommonError } from '@/frame/errors/common-error';

import { NotionViewer } from '../content-viewer/notion-viewer';

import { BenefitDetailContentHeader } from './content-header';
import { BenefitDetailScreenPrecautionSection } from './precaution-section';
import { BenefitDetailScreenReactionSection } from './reaction-section';

const contentFragment = graphql(
  `
    fragment BenefitDetailContentFragment on BenefitV2 {
      id
      contentUrl
      ...BenefitDetailContentHeaderFragment
      ...BenefitDetailScreenPrecautionSectionFragment
    }
  `,
  [BenefitDetailContentHeader.fragment, BenefitDetailScreenPrecautionSection.fragment],
);

/**
 * The header and the precautions read their fragments from this data. The reaction section gets no
 * props: it takes the id from the route and runs a query of its own, so a change of reaction does
 * not pass through here.
 */
function Container({ data }: { data: FragmentOf<typeof contentFragment> }) {
  const benefit = readFragment(contentFragment, data);
  return (
    <View className="flex-1">
      {benefit.contentUrl === null ? (
        <FullScreenCentered className="z-0">
          <CommonError />
        </FullScreenCentered>
      ) : (
        <NotionViewer.Root
          source={{ uri: benefit.contentUrl }}
          HeaderComponent={<BenefitDetailContentHeader.Container data={benefit} />}
          FooterComponent={
            <>
              <BenefitDetailScreenReactionSection.Container />
              <BenefitDetailScreenPrecautionSection.Container data={benefit} />
            </>
          }
        />
      )}
    </View>
  );
}

export const BenefitDetailContent = { Container, fragment: contentFragment };
