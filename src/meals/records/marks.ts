/*
 * Decides which dishes deserve a mark, by comparing one dish with the user's saved allergy codes
 * and favourite keywords. The check functions are pure and know nothing of the settings;
 * useMenuData puts the display switches in front of them. The two fragments name the fields of the
 * saved records.
 */
import { graphql } from '@/frame/data/graphql';

import { useShowAllergy, useShowDeliciousMenu } from './food-settings';

export const menuListItemAllergyFragment = graphql(`
  fragment MenuListItemAllergyFragment on Allergy @_unmask {
    id
    code
  }
`);

export const menuListItemMenuKeywordFragment = graphql(`
  fragment MenuListItemMenuKeywordFragment on UserMenuKeyword @_unmask {
    id
    keyword
  }
`);

/** Kitchens write the same dish with and without spaces. */
export const removeSpace = (text: string) => text.replace(/\s/g, '');

interface AllergyCheck {
  savedAllergyCodes: readonly string[];
  currentAllergies: readonly string[] | null | undefined;
}

/**
 * Codes must be equal as strings, so "5" doesn't match "05". Null or undefined allergies give
 * false, as does an empty list on either side.
 */
export const checkMyAllergyCode = ({ savedAllergyCodes, currentAllergies }: AllergyCheck) =>
  savedAllergyCodes.some((code) => currentAllergies?.includes(code));

interface DeliciousMenuCheck {
  currentMenu: string;
  savedDeliciousMenuKeywords: readonly string[];
}

/** The saved keywords that a dish's name contains. */
export function checkMenuDetailDeliciousMenuKeyword({
  currentMenu,
  savedDeliciousMenuKeywords,
}: DeliciousMenuCheck): string[] {
  // Spaces go from both sides, so the keyword "갈비 볶음" is found in "닭 갈비볶음". Case still counts.
  const menu = removeSpace(currentMenu);
  return savedDeliciousMenuKeywords.filter((keyword) => menu.includes(removeSpace(keyword)));
}

export const checkMyDeliciousMenuKeyword = (check: DeliciousMenuCheck) =>
  checkMenuDetailDeliciousMenuKeyword(check).length > 0;

interface MenuData {
  menu: string;
  allergyCodes: readonly string[] | null | undefined;
  selectedAllergyCodes: readonly string[];
  selectedDeliciousMenuKeywords: readonly string[];
}

/** How a dish is marked for this user, as far as the settings let it be. */
export function useMenuData({
  menu,
  allergyCodes,
  selectedAllergyCodes,
  selectedDeliciousMenuKeywords,
}: MenuData) {
  // Both hooks run before any && below, so their order stays the same in each render, whichever
  // flag is off.
  const showAllergy = useShowAllergy();
  const showDeliciousMenu = useShowDeliciousMenu();
  return {
    isAllergy:
      showAllergy &&
      checkMyAllergyCode({ savedAllergyCodes: selectedAllergyCodes, currentAllergies: allergyCodes }),
    isDelicious:
      showDeliciousMenu &&
      checkMyDeliciousMenuKeyword({
        currentMenu: menu,
        savedDeliciousMenuKeywords: selectedDeliciousMenuKeywords,
      }),
  };
}
