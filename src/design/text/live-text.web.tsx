import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { LiveTextProps } from './live-text';

/** In a browser the text can be written in place, which costs a tenth of a drawing by React. */
export function LiveText({ subscribe, read }: LiveTextProps) {
  const ref = useRef<HTMLSpanElement>(null);
  const [firstText] = useState(read);
  const write = useEffectEvent(() => {
    const node = ref.current?.firstChild;
    const text = read();
    if (node && node.nodeValue !== text) node.nodeValue = text;
  });

  useEffect(() => {
    write();
    return subscribe(write);
  }, [subscribe]);

  return <span ref={ref}>{firstText}</span>;
}
