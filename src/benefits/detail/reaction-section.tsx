/*
 * Asks for a reaction to the benefit in the route and saves it. The selected button comes from the
 * query's cached result, not from local state: a press sends a mutation whose optimistic response
 * changes the benefit in the cache, the query then renders the new choice, and a failure rolls it
 * back. Presses are taken one at a time, so each is judged against a settled reaction.
 */
import { useMutation } from '@apollo/client/react';
import { useLocalSearchParams } from 'expo-router';
import { View } from 'react-native';

import { useBottomOffsetWithButtons } from '@/design/bottom-buttons-container';
import { Text } from '@/design/text/text';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useOneAtATime } from '@/design/use-one-at-a-time';
import { tick } from '@/device/haptics';
import { graphql, maskFragments, readFragment, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { getErrorMessage, useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { parseRouteId } from '@/frame/routing/route-id';

import { BenefitReactionButton } from './reaction-button';
import { ThumbsUpFillIcon } from './thumbs-up-fill-icon';

const reactionSectionFragment = graphql(`
  fragment BenefitDetailScreenReactionSectionFragment on BenefitV2 {
    id
    benefitReaction {
      __typename
      myReaction
    }
  }
`);

/**
 * Derived from the fragment, so the types follow the schema. Null stands for no reaction.
 */
type MyReaction = NonNullable<ResultOf<typeof reactionSectionFragment>['benefitReaction']>['myReaction'];
/**
 * A press always names a reaction, so null is excluded; removal is worked out later from the
 * current one.
 */
type BenefitReactionType = NonNullable<MyReaction>;

const reactionSectionQuery = graphql(
  `
    query BenefitDetailScreenReactionSectionQuery($id: Int!) {
      getBenefit(benefitId: $id) {
        id
        ...BenefitDetailScreenReactionSectionFragment
      }
    }
  `,
  [reactionSectionFragment],
);

/**
 * Returns the same fragment as the query, together with the type name and the id, so the answer
 * updates the cached benefit that the query is watching.
 */
const createBenefitReactionMutation = graphql(
  `
    mutation CreateBenefitReactionMutation($data: CreateBenefitReactionInput!) {
      createBenefitReaction(data: $data) {
        __typename
        id
        ...BenefitDetailScreenReactionSectionFragment
      }
    }
  `,
  [reactionSectionFragment],
);

const deleteBenefitReactionMutation = graphql(
  `
    mutation DeleteBenefitReactionMutation($benefitId: Int!) {
      deleteBenefitReaction(benefitId: $benefitId) {
        __typename
        id
        ...BenefitDetailScreenReactionSectionFragment
      }
    }
  `,
  [reactionSectionFragment],
);

/** The benefit as it will be: the buttons change with the press. */
const reacted = (id: number, myReaction: MyReaction) => ({
  __typename: 'BenefitV2' as const,
  id,
  ...maskFragments([reactionSectionFragment], {
    id,
    benefitReaction: { __typename: 'BenefitReaction', myReaction },
  }),
});

interface RootProps {
  /**
   * Null selects neither button, both when there is no reaction and while the benefit is unknown.
   */
  myReaction: MyReaction;
  /**
   * Gets the button pressed, even if it is already selected; the receiver decides whether that
   * means a removal.
   */
  onReaction: (type: BenefitReactionType) => void;
}

function Root({ myReaction, onReaction }: RootProps) {
  return (
    <View className="px-4 py-14">
      <View className="mb-14 h-px bg-semantic-line-normal" />
      <Text className="mb-[25px] text-center font-semibold text-title1">소개드린 혜택은 어떠셨나요?</Text>
      <View className="flex-row justify-center gap-10">
        <BenefitReactionButton.Root
          icon={ThumbsUpFillIcon}
          label="유익해요"
          hitSlop={20}
          isSelected={myReaction === 'HELPFUL'}
          onPress={() => onReaction('HELPFUL')}
        />
        <BenefitReactionButton.Root
          icon={ThumbsUpFillIcon}
          iconClassName="rotate-180"
          label="아쉬워요"
          hitSlop={20}
          isSelected={myReaction === 'DISAPPOINTING'}
          onPress={() => onReaction('DISAPPOINTING')}
        />
      </View>
    </View>
  );
}

function Container() {
  const id = parseRouteId(useLocalSearchParams()['id']);
  // Without an id the query is skipped, so the 0 is never sent and the benefit stays unknown.
  const { data } = useCustomQuery(reactionSectionQuery, { variables: { id: id ?? 0 }, skip: !id });
  const benefit = readFragment(reactionSectionFragment, data?.getBenefit);
  // Unknown and unreacted both end up as null here, so code that must tell them apart has to test
  // the benefit itself.
  const myReaction = benefit?.benefitReaction?.myReaction ?? null;

  const [createReaction] = useMutation(createBenefitReactionMutation);
  const [deleteReaction] = useMutation(deleteBenefitReactionMutation);
  // Lifts the dialogs above the button at the foot of the page.
  const bottomOffset = useBottomOffsetWithButtons();
  const warn = (title: string) => AlertDialog.warning({ title, bottomOffset });
  // Each handler names just the refusal its own mutation expects; other errors are left to the
  // shared handling.
  const handleCreateError = useCreateMutationErrorHandler({
    handlers: { BENEFIT_REACTION_ALREADY_EXISTS_ERROR: () => warn('이미 리액션을 했어요.') },
    bottomOffset,
  });
  const handleDeleteError = useCreateMutationErrorHandler({
    handlers: { BENEFIT_REACTION_ALREADY_DELETED_ERROR: () => warn('이미 리액션을 삭제했어요.') },
    bottomOffset,
  });
  // Drops a press made while an earlier one is still waiting for its answer. Without it a quick
  // second press would act on the optimistic reaction and undo the first.
  const { run } = useOneAtATime();

  const react = async (type: BenefitReactionType) => {
    // With no benefit it is not known whether to create or delete, so the reader gets a message
    // and nothing is sent. This comes before the tick, which is kept for presses that lead to a
    // request.
    if (!benefit) {
      warn(getErrorMessage(undefined));
      return;
    }
    tick();
    // Create and delete share one key per benefit, such as "reaction to benefit 42", so they
    // belong to the same turn.
    const context = { inTurn: `reaction to benefit ${benefit.id}`, isSentOnce: true };
    // Pressing the selected button takes the reaction back. With HELPFUL set, a press on HELPFUL
    // deletes it, while one on DISAPPOINTING creates that in its place.
    if (myReaction === type) {
      await deleteReaction({
        variables: { benefitId: benefit.id },
        context,
        optimisticResponse: { deleteBenefitReaction: reacted(benefit.id, null) },
      }).catch(handleDeleteError);
    } else {
      // The rejection is caught here, so react still settles normally after a refusal and the next
      // press can run.
      await createReaction({
        variables: { data: { benefitId: benefit.id, type } },
        context,
        optimisticResponse: { createBenefitReaction: reacted(benefit.id, type) },
      }).catch(handleCreateError);
    }
  };

  return <Root myReaction={myReaction} onReaction={(type) => void run(() => react(type))} />;
}

/** Asks what the reader thinks of the benefit. */
export const BenefitDetailScreenReactionSection = { Root, Container };
