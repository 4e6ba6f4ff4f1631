/** A soldier's colours. The names of two are older than their colours: go by the labels. */
export enum ThemeId {
  Main = 'MAIN',
  Black = 'BLACK',
  NavyBlue = 'NAVY_BLUE',
  AirForceBlue = 'AIRFORCE_BLUE',
  MarineRed = 'MARINE_RED',
  PastelPink = 'PASTEL_PINK',
  Green = 'GREEN',
  Gold = 'GOLD',
  MintChoco = 'MINT_CHOCO',
  Violet = 'VIOLET',
  Purple = 'PURPLE',
}

const THEME_IDS: readonly unknown[] = Object.values(ThemeId);

export const isThemeId = (value: unknown): value is ThemeId => THEME_IDS.includes(value);
