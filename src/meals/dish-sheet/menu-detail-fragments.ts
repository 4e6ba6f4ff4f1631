/*
 * Names what the dish sheet needs of the user's allergies and keywords, for queries elsewhere to
 * include.
 */
import { graphql } from '@/frame/data/graphql';

export const menuDetailBottomSheetAllergyFragment = graphql(`
  fragment MenuDetailBottomSheetAllergyFragment on Allergy @_unmask {
    id
    code
  }
`);

export const menuDetailBottomSheetMenuKeywordFragment = graphql(`
  fragment MenuDetailBottomSheetMenuKeywordFragment on UserMenuKeyword @_unmask {
    id
    keyword
  }
`);
