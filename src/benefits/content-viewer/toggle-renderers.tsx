/*
 * Makes toggle lists open and close. A provider around the list holds one open state, which the
 * marker and the summary switch and the details block reads to decide how many of its children to
 * draw. Summary and details blocks also occur outside such a list; there they find no state and
 * are drawn open and without a button.
 */
import { type CustomBlockRenderer, TChildrenRenderer, type TNode } from '@native-html/render';
import { createContext, type ReactNode, use, useState } from 'react';
import { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Animated } from '@/design/animated';
import { SlopPressable } from '@/design/slop-pressable';

import { ListStyle } from './list-style';
import { MarkedList } from './marked-list';
import { CLASS } from './page-classes';
import { LIST_MARKER_WRAPPER_HEIGHT } from './page-styles';

interface ToggleState {
  isOpen: boolean;
  /** In degrees: the caret points down, and to the right while the list is closed. */
  markerAngle: SharedValue<number>;
  toggle: () => void;
}

/** Empty outside a toggle list. */
const ToggleStateContext = createContext<ToggleState | null>(null);

function ToggleStateProvider({ children }: { children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  // Has to match the closed state above, or the caret would point the wrong way until the first
  // press.
  const markerAngle = useSharedValue(-90);

  const toggle = () => {
    setIsOpen(!isOpen);
    // isOpen is still the value from before the press here, so a closed list turns from -90 to 0
    // and an open one back to -90.
    markerAngle.set(withTiming(isOpen ? -90 : 0, { duration: 200 }));
  };
  return <ToggleStateContext value={{ isOpen, markerAngle, toggle }}>{children}</ToggleStateContext>;
}

function ToggleMarker({ markerBoxHeight }: { markerBoxHeight: number }) {
  const state = use(ToggleStateContext);
  // Without a state the angle falls back to 0, so the caret points down, as for an open list.
  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${state?.markerAngle.get() ?? 0}deg` }] }));
  return (
    // The summary beside it says the same to a screen reader.
    <SlopPressable hitSlop={8} onPress={state?.toggle} accessible={false} aria-hidden tabIndex={-1}>
      <Animated.View style={style}>
        {ListStyle.listStyleSpec['disclosure-open'].renderMarker({ counterIndex: 1, markerBoxHeight })}
      </Animated.View>
    </SlopPressable>
  );
}

/**
 * The class on the list tells which heading its summary is, and so how high the marker box must
 * be: 56 for heading 1, for example. The first match wins, and a list with none of the three is
 * measured as a paragraph.
 */
function getMarkerBoxHeight(list: TNode) {
  if (list.hasClass(CLASS.TOGGLED_LIST_HEADING1)) return LIST_MARKER_WRAPPER_HEIGHT.h1;
  if (list.hasClass(CLASS.TOGGLED_LIST_HEADING2)) return LIST_MARKER_WRAPPER_HEIGHT.h2;
  if (list.hasClass(CLASS.TOGGLED_LIST_HEADING3)) return LIST_MARKER_WRAPPER_HEIGHT.h3;
  return LIST_MARKER_WRAPPER_HEIGHT.paragraph;
}

/**
 * The provider has to wrap the whole list, since marker and content sit side by side in a row and
 * share the state only through it. A toggle list nested inside brings its own provider and opens
 * on its own.
 */
export const ToggledListRenderer: CustomBlockRenderer = (props) => (
  <ToggleStateProvider>
    <MarkedList
      {...props}
      markerBoxHeight={getMarkerBoxHeight(props.tnode)}
      renderMarker={({ markerBoxHeight }) => <ToggleMarker markerBoxHeight={markerBoxHeight} />}
    />
  </ToggleStateProvider>
);

export const DetailsRenderer: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const { children } = props.tnode;
  // Outside a toggle list nothing could open it.
  const isOpen = use(ToggleStateContext)?.isOpen ?? true;
  // While closed only the first child is drawn, which is taken to be the summary. The others are
  // unmounted and not just hidden, so toggle lists nested in them are closed again after
  // reopening.
  return (
    <TDefaultRenderer {...props}>
      <TChildrenRenderer tchildren={isOpen ? children : children.slice(0, 1)} />
    </TDefaultRenderer>
  );
};

export const SummaryRenderer: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const state = use(ToggleStateContext);
  if (!state) return <TDefaultRenderer {...props} />;
  return (
    <SlopPressable hitSlop={8} role="button" aria-expanded={state.isOpen} onPress={state.toggle}>
      <TDefaultRenderer {...props} />
    </SlopPressable>
  );
};
