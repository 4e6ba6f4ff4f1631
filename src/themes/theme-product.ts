import { Language } from '@/frame/languages/languages';
import { useLanguage } from '@/frame/languages/use-language';
import type { Translate } from '@/translations/korean-text';

interface Theme {
  id: number;
  name: string;
  enName: string;
  price: number;
  inAppPromotion: { id: number } | null;
}

/** Names a theme in the interface's language: there are only a Korean and an English name. */
export function useThemeName() {
  const { activeLanguage } = useLanguage();
  return ({ name, enName }: Pick<Theme, 'name' | 'enName'>) =>
    activeLanguage === (Language.KO as string) ? name : enName;
}

export const priceLabel = ({ price }: Pick<Theme, 'price'>, t: Translate) =>
  price === 0 ? t('무료') : String(price);

/** What is reported of a press on a theme. */
export const clickOf = ({ id, inAppPromotion }: Pick<Theme, 'id' | 'inAppPromotion'>) => ({
  product_id: id,
  promotion_id: inAppPromotion?.id ?? 'null',
  clicked_at: new Date().toISOString(),
});
