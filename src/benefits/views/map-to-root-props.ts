import { getFormattedTimeRemaining, isNewBenefit } from '../records/time-labels';

interface ShownBenefit {
  title: string;
  subtitle: string | null;
  createdAt: string;
  type: string;
  endDate: string;
}

/** BASIC and PREMIUM are the partners' two tiers. */
export const isPartnerBenefit = ({ type }: { type: string }) => type !== 'NORMAL';

/** What a card and a row say about a benefit alike. */
export interface BenefitTexts {
  title: string;
  description: string;
  isNew?: boolean;
  isPartnership?: boolean;
  timeRemaining?: string | null;
}

export const mapToRootProps = (
  { title, subtitle, createdAt, type, endDate }: ShownBenefit,
  now: number,
): BenefitTexts => ({
  title,
  description: subtitle ?? '',
  isNew: isNewBenefit(new Date(createdAt), now),
  isPartnership: isPartnerBenefit({ type }),
  timeRemaining: getFormattedTimeRemaining(new Date(endDate), now),
});
