/** Pictures are named by their files in `pictures/letters/`. */
export interface FrontPaper {
  id: number;
  pattern: string;
  backgroundColor: string;
  /** Of the ruled lines. */
  underlineColor: string;
  /** The first is the default. */
  backPaperIds: number[];
}

export interface BackPaper {
  id: number;
  pattern: string;
  backgroundColor: string;
  /** Lies under the pattern, which then leaves a margin. */
  background: string | null;
  /** Lies on the pattern. */
  center: string | null;
}

export const frontPapers: FrontPaper[] = [
  // Plum blossom
  {
    id: 1,
    pattern: 'front-plum.png',
    backgroundColor: '#FCF6EF',
    underlineColor: '#E9D3C8',
    backPaperIds: [1, 2],
  },
  // Moonlit night
  {
    id: 2,
    pattern: 'front-moon.png',
    backgroundColor: '#F5F4FB',
    underlineColor: '#D0CCE5',
    backPaperIds: [3, 4],
  },
  // Airmail
  {
    id: 3,
    pattern: 'front-airmail.png',
    backgroundColor: '#F9F8F4',
    underlineColor: '#CBD6DF',
    backPaperIds: [5, 2],
  },
  // Wild flowers
  {
    id: 4,
    pattern: 'front-meadow.png',
    backgroundColor: '#F8F8EF',
    underlineColor: '#D2DABF',
    backPaperIds: [6, 7],
  },
  // Sea and gulls
  {
    id: 5,
    pattern: 'front-sea.png',
    backgroundColor: '#F1F8F8',
    underlineColor: '#BEDADC',
    backPaperIds: [8, 4, 7],
  },
  // Patchwork cloth
  {
    id: 6,
    pattern: 'front-patchwork.png',
    backgroundColor: '#FCF8F3',
    underlineColor: '#E2D6CA',
    backPaperIds: [9, 2],
  },
];

const plain = { background: null, center: null };

export const backPapers: BackPaper[] = [
  { ...plain, id: 1, pattern: 'back-plum.png', backgroundColor: '#E9B7B0' },
  // An envelope, closed with a seal
  { ...plain, id: 2, pattern: 'back-envelope.png', backgroundColor: '#EFE3D0', center: 'center-seal.png' },
  // Constellations round the moon
  { ...plain, id: 3, pattern: 'back-stars.png', backgroundColor: '#2D3157', center: 'center-moon.png' },
  { ...plain, id: 4, pattern: 'back-clouds.png', backgroundColor: '#B9BEDD' },
  // Postage stamps framed by airmail stripes
  {
    ...plain,
    id: 5,
    pattern: 'back-stamps.png',
    backgroundColor: '#F9F8F4',
    background: 'background-airmail.png',
  },
  { ...plain, id: 6, pattern: 'back-meadow.png', backgroundColor: '#C9D6B4' },
  // A bear with the post
  { ...plain, id: 7, pattern: 'back-clover.png', backgroundColor: '#DDE8CF', center: 'center-bear.png' },
  { ...plain, id: 8, pattern: 'back-waves.png', backgroundColor: '#7FB4BA' },
  { ...plain, id: 9, pattern: 'back-patchwork.png', backgroundColor: '#F3E3D3' },
];
