/*
 * Turns the HTML of a content page into native views, with the styles, classes and renderers of
 * this folder. The library resolves relative addresses against the page's own address and reports
 * presses on links back here. A link then either scrolls within the page or opens the browser.
 */
import RenderHTML, { defaultHTMLElementModels, HTMLContentModel } from '@native-html/render';
import { useWindowDimensions } from 'react-native';

import { openBrowser } from '@/frame/browser/open-browser';
import { isTrustedAddress } from '@/frame/browser/trusted-address';

import { usePageScroller } from './page-scroller';
import { classesStyles, DEFAULT_TEXT_STYLE, systemFonts, tagsStyles } from './page-styles';
import { renderers } from './renderers';

// The library leaves these two out unless told how to draw them.
const customHTMLElementModels = {
  details: defaultHTMLElementModels.details.extend({ contentModel: HTMLContentModel.block }),
  summary: defaultHTMLElementModels.summary.extend({ contentModel: HTMLContentModel.block }),
};

/**
 * Kept outside the component, like the other settings here, so that the library gets the same
 * objects at each render.
 */
const defaultTextProps = { allowFontScaling: false, style: { includeFontPadding: false } };
const numberedLists = {
  markerTextStyle: DEFAULT_TEXT_STYLE,
  markerBoxStyle: { paddingTop: 4, alignItems: 'center' as const },
};

interface ContentPageProps {
  html: string;
  /** Where the page lies: what it names may be relative to it. */
  address: string;
}

export function ContentPage({ html, address }: ContentPageProps) {
  const { width } = useWindowDimensions();
  const scroller = usePageScroller();

  // Looks at href as it was written, because url is already resolved: "#a" would look like a full
  // address there. Fragments go to the scroller, if there is one, without their "#". Other
  // addresses that aren't trusted do nothing.
  const openLink = (url: string, { href = '' }: Record<string, string>) => {
    if (href.startsWith('#')) scroller?.scrollTo(href.slice(1));
    else if (isTrustedAddress(url)) openBrowser({ url }).catch(() => undefined);
  };
  return (
    <RenderHTML
      source={{ html, baseUrl: address }}
      contentWidth={width}
      baseStyle={DEFAULT_TEXT_STYLE}
      tagsStyles={tagsStyles}
      classesStyles={classesStyles}
      systemFonts={systemFonts}
      enableUserAgentStyles={false}
      customHTMLElementModels={customHTMLElementModels}
      renderers={renderers}
      renderersProps={{
        a: { onPress: (_, url, attributes) => openLink(url, attributes) },
        ol: numberedLists,
      }}
      defaultTextProps={defaultTextProps}
    />
  );
}
