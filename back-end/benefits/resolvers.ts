import { now } from '../clock';
import { requireUser, type Context } from '../context';
import type { Input } from '../input';
import type { Data } from '../store';

import type { BenefitRecord } from './records';

function runningBenefits(data: Data): BenefitRecord[] {
  const time = now().getTime();
  return data.benefits.filter(
    ({ startDate, endDate }) => Date.parse(startDate) <= time && time <= Date.parse(endDate),
  );
}

export const benefits = {
  Query: {
    getBenefitListV2(
      _: unknown,
      { data: input }: { data: Input<'GetBenefitListV2Input'> },
      context: Context,
    ) {
      requireUser(context);
      const list = runningBenefits(context.store.data).filter(
        ({ categoryId, type }) =>
          (!input.categoryIds?.length || input.categoryIds.includes(categoryId)) &&
          (!input.types?.length || input.types.includes(type)),
      );
      if (input.sortingType === 'LATEST') {
        return list.sort((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt));
      }
      if (input.sortingType === 'DEADLINE') {
        return list.sort((a, b) => Date.parse(a.endDate) - Date.parse(b.endDate));
      }
      return list;
    },
  },

  BenefitV2: {
    logoImageUrl: ({ picture }: BenefitRecord, _: unknown, { publicUrl }: Context) =>
      `${publicUrl}/pictures/${picture}`,
    benefitCategory: ({ categoryId }: BenefitRecord, _: unknown, { store }: Context) =>
      store.data.benefitCategories.find(({ id }) => id === categoryId),
  },

  BenefitCategory: {
    benefits: ({ id }: { id: number }, _: unknown, { store }: Context) =>
      runningBenefits(store.data).filter(({ categoryId }) => categoryId === id),
  },
};
