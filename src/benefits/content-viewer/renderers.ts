import type { CustomTagRendererRecord } from '@native-html/render';

import { BlockquoteRenderer, HeadingRenderer, ImageRenderer } from './block-renderers';
import { BodyRenderer } from './body-renderer';
import { ULRenderer } from './list-renderers';
import { TableRenderer, TBodyRenderer, TDRenderer, THRenderer, TRRenderer } from './table-renderers';
import { DetailsRenderer, SummaryRenderer } from './toggle-renderers';

/** The tags that we draw ourselves. */
export const renderers: CustomTagRendererRecord = {
  body: BodyRenderer,
  ul: ULRenderer,
  summary: SummaryRenderer,
  details: DetailsRenderer,
  img: ImageRenderer,
  blockquote: BlockquoteRenderer,
  table: TableRenderer,
  tbody: TBodyRenderer,
  tr: TRRenderer,
  th: THRenderer,
  td: TDRenderer,
  h1: HeadingRenderer,
  h2: HeadingRenderer,
  h3: HeadingRenderer,
};
