/*
 * Keeps the list of chosen preview items in a react-hook-form form that the settings components
 * share through context. The provider seeds the form from the soldier's stored choice, the hooks
 * at the end read and write it, and each write replaces the whole list. The provider has to sit
 * below the soldier and representative contexts, because it reads both to work out the starting
 * list.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import type { ReactNode } from 'react';
import { useForm, useFormContext, useWatch } from 'react-hook-form';
import { z } from 'zod';

import { Form } from '@/design/form/form';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import type { SoldierPreviewItem } from '@/service-calendar/preview-items';

import { useIsRepresentativeSoldierContext, useSoldierContext } from '../../soldier-context';
import {
  getValidatedPreviewList,
  getValidatedPreviewListFragment,
  SoldierPreviewItemTypeEnum,
} from '../catalogue';

export const SELECTED_COUNT = 6;

/**
 * The length is exact, but it limits only what is valid, not what the form can hold: while
 * editing, a list of five stays in the form and makes it invalid until a sixth item is added.
 */
const selectedPreviewFormSchema = z.object({
  selectedPreviewList: z.array(SoldierPreviewItemTypeEnum).length(SELECTED_COUNT),
});
type SelectedPreviewForm = z.infer<typeof selectedPreviewFormSchema>;

export const selectedPreviewFormContextFragment = graphql(
  `
    fragment SelectedPreviewFormContextFragment on SoldierV2 {
      id
      userSoldier {
        id
        ...GetValidatedPreviewListFragment
      }
    }
  `,
  [getValidatedPreviewListFragment],
);

interface SelectedPreviewFormProviderProps {
  data: FragmentOf<typeof selectedPreviewFormContextFragment>;
  children: ReactNode;
}

/** Holds the choice being edited. What arrives later from the server doesn't touch it. */
export function SelectedPreviewFormProvider({ data, children }: SelectedPreviewFormProviderProps) {
  const { soldier } = useSoldierContext();
  const { isRepresentativeSoldier } = useIsRepresentativeSoldierContext();
  const { userSoldier } = readFragment(selectedPreviewFormContextFragment, data);
  // Without a userSoldier the form starts from an empty list, which fails the length rule.
  const form = useForm<SelectedPreviewForm>({
    mode: 'onChange',
    resolver: zodResolver(selectedPreviewFormSchema),
    defaultValues: {
      selectedPreviewList: userSoldier
        ? getValidatedPreviewList({ data: userSoldier, soldier, isRepresentativeSoldier })
        : [],
    },
  });
  return <Form {...form}>{children}</Form>;
}

export const useSelectedPreviewForm = () => useFormContext<SelectedPreviewForm>();

/** The choice with the one way to change it. */
export function useSelectedPreviewList() {
  const { control, setValue } = useSelectedPreviewForm();
  const selectedPreviewList = useWatch({ control, name: 'selectedPreviewList' });
  // A change made from code is no input event, so marking the form dirty and running the schema
  // have to be asked for here.
  const setSelectedPreviewList = (list: SoldierPreviewItem[]) =>
    setValue('selectedPreviewList', list, { shouldDirty: true, shouldValidate: true });
  return { selectedPreviewList, setSelectedPreviewList };
}
