import type { Input } from '../input';

/** The catalogue stands in the order in which benefits are recommended. */
export interface BenefitRecord {
  id: number;
  title: string;
  subtitle: string | null;
  type: Input<'BenefitType'>;
  clickAction: Input<'BenefitClickAction'>;
  categoryId: number | null;
  createdAt: string;
  startDate: string;
  endDate: string;
  isPublished: boolean;
  /** Pictures are named by their files in `pictures/benefits/`. */
  logo: string;
  hasBorder: boolean | null;
  logoBackground: { picture: string; opacity: number | null } | null;
  contentPictures: string[] | null;
  /** Name of a content page. */
  page: string | null;
  precaution: string[] | null;
}

export interface BenefitData {
  benefitCategories: { id: number; name: string }[];
  benefits: BenefitRecord[];
  benefitReactions: { userId: number; benefitId: number; type: Input<'BenefitReactionType'> }[];
  benefitStats: (Input<'AddBenefitStatInput'> & { id: number; count: number })[];
}
