import { useEffect, useEffectEvent, useRef } from 'react';

import type * as phone from './web-page';

/** The site must store the values by itself: a frame's storage is out of reach. The history is the browser's. */
export const WebPage: typeof phone.WebPage = ({ address, site, onMessage }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const receive = useEffectEvent(({ source, origin, data }: MessageEvent<unknown>) => {
    if (source === frame.current?.contentWindow && origin === site.origin && typeof data === 'string') {
      onMessage(data);
    }
  });
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      title="페이지"
      src={address}
      // The browser delivers it only if the page is of that origin.
      onLoad={() => frame.current?.contentWindow?.postMessage(site.stored, site.origin)}
      style={{ flex: 1, border: 0 }}
    />
  );
};
