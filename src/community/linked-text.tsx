/*
 * Splits a text into pieces and renders those with a url as pressable links nested in one Text, so
 * that they wrap with the words around them. A browser that fails to open is passed over silently.
 */
import { Text } from '@/design/text/text';
import { openBrowser } from '@/frame/browser/open-browser';

import { splitLinks } from './split-links';

/**
 * Set on the outer text and on the links, so that both have the same size.
 */
const SIZE = 'text-body1-reading';

/** A longer text whose web addresses can be pressed. */
export function LinkedText({ children }: { children: string }) {
  return (
    <Text className={SIZE}>
      {splitLinks(children).map(({ text, url }, index) =>
        url === undefined ? (
          text
        ) : (
          <Text
            key={index}
            role="link"
            className={`${SIZE} text-semantic-text-success underline`}
            onPress={() => void openBrowser({ url }).catch(() => undefined)}
          >
            {text}
          </Text>
        ),
      )}
    </Text>
  );
}
