/*
 * Builds the frame shared by the cards: a header, a body of rows and, where wanted, a fold with
 * more rows. The card wraps its children in an accordion, and the fold picks up the open state
 * from there, so a fold works only inside a card. A card without a fold simply never opens
 * anything.
 */
import { Children, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { Text } from '@/design/text/text';

import { Accordion, AccordionContent, AccordionTrigger, useAccordion } from './accordion';

export function Card({ children }: { children: ReactNode }) {
  return (
    <Accordion>
      <View className="rounded-[10px] border border-semantic-line-normal bg-semantic-static-white">
        {children}
      </View>
    </Accordion>
  );
}

/** The title, and a control at its right. */
export function CardHeader({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <View className="h-[60px] flex-row items-center justify-between px-5">
      <Text
        role="heading"
        aria-level={2}
        numberOfLines={1}
        className="shrink font-semibold text-title2 text-semantic-text-normal"
      >
        {title}
      </Text>
      {children}
    </View>
  );
}

/** Lines stand between the rows only, whichever of them are there. */
function Rows({ isContinued = false, children }: { isContinued?: boolean; children: ReactNode }) {
  // Children.toArray drops null, undefined and booleans, so a row left out by a condition gets no
  // wrapper and no line: of three children with a false in the middle, two rows and one line
  // remain. Rows that continue a body above also get a line over the first. A fragment counts as a
  // single row.
  return (
    <View className="px-5">
      {Children.toArray(children).map((row, index) => (
        <View key={index} className={isContinued || index > 0 ? 'border-t border-semantic-line-normal' : ''}>
          {row}
        </View>
      ))}
    </View>
  );
}

export function CardBody({ children }: { children: ReactNode }) {
  return (
    <View className="-mt-2">
      <Rows>{children}</Rows>
    </View>
  );
}

interface CardFoldProps {
  /** What the button says while the rows are hidden. */
  label: string;
  /**
   * Passed to the same row layout as the body, one child to a row.
   */
  children: ReactNode;
}

/** Further rows, and the button that shows and hides them. */
export function CardFold({ label, children }: CardFoldProps) {
  const { t } = useTranslation();
  const { isExpanded } = useAccordion();
  // The button stands after the content, so it moves down as the rows open and stays at the foot
  // of the card.
  return (
    <>
      <AccordionContent>
        <Rows isContinued>{children}</Rows>
      </AccordionContent>
      <View className="h-[34px]">
        <AccordionTrigger>
          <Text numberOfLines={1} className="text-label2 text-semantic-text-alternative">
            {isExpanded ? t('간략히 보기') : label}
          </Text>
        </AccordionTrigger>
      </View>
    </>
  );
}
