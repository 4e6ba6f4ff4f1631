import type { Input } from '../input';

export interface BenefitRecord {
  id: number;
  title: string;
  subtitle: string | null;
  type: Input<'BenefitType'>;
  clickAction: Input<'BenefitClickAction'>;
  url: string;
  createdAt: string;
  startDate: string;
  endDate: string;
  picture: string;
  categoryId: number;
}

export interface BenefitData {
  benefitCategories: { id: number; name: string }[];
  benefits: BenefitRecord[];
}
