/*
 * Lists the precautions of a benefit as bullets, followed by fixed ones shown on every benefit.
 * The benefit's own lines come first, with a divider between the two lists.
 */
import { View } from 'react-native';

import { bulletCounterRenderer, MarkedList } from '@/design/list-bullets';
import { Text } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

const precautionSectionFragment = graphql(`
  fragment BenefitDetailScreenPrecautionSectionFragment on BenefitV2 {
    id
    precaution
  }
`);

const COMMON_PRECAUTIONS = [
  '이 혜택은 브람벨트가 브랜드의 도움을 받아 소개하는 혜택입니다. 혜택에 대한 책임과 운영은 담당 브랜드가 맡고 있습니다.',
  '브랜드 사정에 따라 이벤트나 할인 혜택이 변경되거나 취소될 수 있습니다. 이와 관련된 문의는 해당 브랜드로 부탁드립니다.',
];

/**
 * Given to both the bullets and the lines, so that marker and text match in size and colour.
 */
const textClassName = 'text-label2 text-semantic-text-alternative';

/**
 * The index serves as key because the lines have no id and two of them may be the same; they hold
 * no state that a change of order could mix up.
 */
function Lines({ children }: { children: readonly string[] }) {
  return (
    <MarkedList
      counterRenderer={bulletCounterRenderer}
      markerTextClassName={textClassName}
      className="gap-1.5"
    >
      {children.map((line, index) => (
        <Text key={index} className={textClassName}>
          {line}
        </Text>
      ))}
    </MarkedList>
  );
}

/**
 * With no lines of its own, the benefit gets neither an empty list nor a divider, just the common
 * precautions.
 */
function Root({ precautions }: { precautions: readonly string[] }) {
  return (
    <View className="gap-3 bg-semantic-background-neutral px-4 pb-10 pt-6">
      <Text role="heading" className="font-semibold text-body1">
        유의사항
      </Text>
      {precautions.length > 0 && (
        <>
          <Lines>{precautions}</Lines>
          <View className="h-px bg-semantic-line-normal" />
        </>
      )}
      <Lines>{COMMON_PRECAUTIONS}</Lines>
    </View>
  );
}

/**
 * A null precaution is treated as an empty list.
 */
function Container({ data }: { data: FragmentOf<typeof precautionSectionFragment> }) {
  return <Root precautions={readFragment(precautionSectionFragment, data).precaution ?? []} />;
}

export const BenefitDetailScreenPrecautionSection = { Root, Container, fragment: precautionSectionFragment };
