/** The portal host that the root layout holds for sheets: above the screens, below toasts and dialogs. */
export const SHEET_LAYER = 'sheets';
