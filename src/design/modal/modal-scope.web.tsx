import { useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { View } from 'react-native';

import { useBrowserBack } from '@/device/use-browser-back';

import { IsLateContext } from '../form/typed-text';
import type { ModalScopeProps } from './modal-scope';
import { ModalTitleContext } from './modal-title';

/** The open scopes, the topmost last. */
const openScopes: HTMLElement[] = [];

const focusableWithin = (scope: HTMLElement) =>
  [...scope.querySelectorAll<HTMLElement>('a[href], button, input, select, textarea, [tabindex]')].filter(
    (element) =>
      element.tabIndex >= 0 && !element.matches(':disabled') && element.getClientRects().length > 0,
  );

/** Menus and system alerts stand outside the scope that opened them and look after the keyboard themselves. */
function isInForeignLayer(element: Element | null, scope: HTMLElement) {
  const layer = element?.closest('[aria-modal="true"], [role="menu"], dialog');
  return layer != null && !scope.contains(layer) && !openScopes.some((open) => open === layer);
}

/** What a layer without a title is named after: the button that opened it. */
function nameOf(opener: Element | null) {
  if (!opener?.matches('button, a, [role]:not([aria-modal])')) return undefined;
  return opener.getAttribute('aria-label') ?? opener.textContent;
}

export function ModalScope({ onClose, children, style, ...props }: ModalScopeProps) {
  const ref = useRef<View>(null);
  const titleId = useId();
  // A field that focuses itself does so before the effect below.
  const [focusedBefore] = useState(() => document.activeElement);
  const [openerName] = useState(() => nameOf(focusedBefore));

  useBrowserBack(onClose);

  const onKeyDown = useEffectEvent((event: KeyboardEvent, scope: HTMLElement) => {
    const { activeElement } = document;
    if (openScopes.at(-1) !== scope || event.isComposing || isInForeignLayer(activeElement, scope)) return;

    if (event.key === 'Escape') {
      event.preventDefault();
      onClose();
      return;
    }
    const arrow = props.role === 'menu' ? { ArrowDown: 1, ArrowUp: -1 }[event.key] : undefined;
    if (event.key !== 'Tab' && !arrow) return;

    const elements = focusableWithin(scope);
    const position = elements.findIndex((element) => element === activeElement);
    const isBackwards = arrow === -1 || (!arrow && event.shiftKey);
    const isAtEnd = isBackwards ? position <= 0 : position === elements.length - 1;
    // Between its ends Tab finds its own way.
    if (arrow || isAtEnd || !scope.contains(activeElement)) {
      event.preventDefault();
      const next = isAtEnd || position < 0 ? (isBackwards ? -1 : 0) : position + (isBackwards ? -1 : 1);
      (elements.at(next) ?? scope).focus();
    }
  });

  useEffect(() => {
    const scope = ref.current as unknown as HTMLElement;
    const isFocusInside = scope.contains(document.activeElement);
    const opener = isFocusInside ? focusedBefore : document.activeElement;
    const listener = (event: KeyboardEvent) => onKeyDown(event, scope);
    openScopes.push(scope);
    // On the way down: text fields let no key event back up.
    document.addEventListener('keydown', listener, true);
    if (!isFocusInside) scope.focus({ preventScroll: true });

    return () => {
      openScopes.splice(openScopes.indexOf(scope), 1);
      document.removeEventListener('keydown', listener, true);
      const { activeElement } = document;
      const isFocusLost = !activeElement || activeElement === document.body || scope.contains(activeElement);
      if (isFocusLost && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    };
  }, [focusedBefore]);

  return (
    <View
      ref={ref}
      role="dialog"
      aria-modal
      aria-labelledby={titleId}
      aria-label={openerName}
      tabIndex={-1}
      style={[{ outlineStyle: 'none' } as object, style]}
      {...props}
    >
      <ModalTitleContext value={titleId}>
        <IsLateContext value>{children}</IsLateContext>
      </ModalTitleContext>
    </View>
  );
}

/** In the browser `aria-modal` already hides what lies behind. */
export const ModalBackground = View;
