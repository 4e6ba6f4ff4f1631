/*
 * Draws the button at the foot of the page that opens the benefit's address, and counts the press
 * if the route names a source.
 */
import { BottomButtonsContainer } from '@/design/bottom-buttons-container';
import { SolidButton, type SolidButtonProps, SolidButtonText } from '@/design/button/solid-button';
import { openBrowser } from '@/frame/browser/open-browser';
import { isTrustedAddress } from '@/frame/browser/trusted-address';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

import { useAddBenefitStat } from '../records/benefit-stat';

import { useRouteSource } from './route-source';

const footerButtonFragment = graphql(`
  fragment BenefitDetailFooterButtonFragment on BenefitV2 {
    id
    url
  }
`);

/**
 * The caller's props come last, so they can replace the size and the class set here.
 */
function Root(props: SolidButtonProps) {
  return (
    <BottomButtonsContainer>
      <SolidButton size="xl" className="flex-1" {...props}>
        <SolidButtonText className="font-semibold">혜택 이용하기</SolidButtonText>
      </SolidButton>
    </BottomButtonsContainer>
  );
}

/**
 * Holds the button's place while there is no benefit; being disabled, it needs no handler.
 */
const Fallback = () => <Root isDisabled />;

function Container({ data }: { data: FragmentOf<typeof footerButtonFragment> }) {
  const { id, url } = readFragment(footerButtonFragment, data);
  const source = useRouteSource();
  const addStat = useAddBenefitStat();
  // The address is opened only if it passes the check. The count does not wait for the browser or
  // depend on its success, and a failure to open is swallowed so that it does not surface as an
  // unhandled rejection.
  const open = () => {
    if (isTrustedAddress(url)) openBrowser({ url }).catch(() => undefined);
    if (source) addStat(id, source, 'CTA_CLICK_COUNT');
  };
  return <Root onPress={open} />;
}

export const BenefitDetailFooterButton = { Root, Container, Fallback, fragment: footerButtonFragment };
