/*
 * Chooses how an unordered list is drawn by its class: as a toggle, with bullets by depth, or in
 * the library's own way.
 */
import type { CustomBlockRenderer } from '@native-html/render';

import { ListStyle } from './list-style';
import { MarkedList } from './marked-list';
import { CLASS } from './page-classes';
import { LIST_MARKER_WRAPPER_HEIGHT } from './page-styles';
import { ToggledListRenderer } from './toggle-renderers';

const BULLETS = ['disc', 'circle', 'square'] as const;

/**
 * Levels count from 0, so level 3 is a disc again.
 */
export const getBulletedListStyleTypeByNestLevel = (level: number) => BULLETS[level % 3] ?? 'disc';

const BulletedListRenderer: CustomBlockRenderer = (props) => (
  <MarkedList
    {...props}
    markerBoxHeight={LIST_MARKER_WRAPPER_HEIGHT.paragraph}
    renderMarker={
      ListStyle.listStyleSpec[getBulletedListStyleTypeByNestLevel(props.tnode.markers.ulNestLevel)]
        .renderMarker
    }
  />
);

/**
 * The toggle class is tested first because a list can carry both classes and would otherwise get
 * plain bullets.
 */
export const ULRenderer: CustomBlockRenderer = (props) => {
  const { tnode, InternalRenderer } = props;
  if (tnode.hasClass(CLASS.TOGGLED_LIST)) return <ToggledListRenderer {...props} />;
  if (tnode.hasClass(CLASS.BULLETED_LIST)) return <BulletedListRenderer {...props} />;
  return <InternalRenderer {...props} />;
};
