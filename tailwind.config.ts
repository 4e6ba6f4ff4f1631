import type { Config } from 'tailwindcss';
import plugin from 'tailwindcss/plugin';

import { colorClasses, colorVariables } from './src/design/tokens/colors';
import { fontFamilies, typeStyles } from './src/design/tokens/typography';

const config: Config = {
  content: ['./src/**/*.{ts,tsx}', '!./src/**/*.test.{ts,tsx}'],
  presets: [require('nativewind/preset') as Config],
  // A class instead of the system's setting: the app has one light look.
  darkMode: 'class',
  theme: {
    colors: { ...colorClasses, transparent: 'transparent' },
    fontFamily: Object.fromEntries(Object.entries(fontFamilies).map(([name, family]) => [name, [family]])),
    fontSize: typeStyles,
    fontWeight: {},
    extend: { boxShadow: { footer: '0 -0.5px 4px #00000014' } },
  },
  corePlugins: { visibility: false },
  plugins: [
    plugin(({ addBase, addUtilities }) => {
      // In a browser a crowded row would squeeze its icons; on the phone nothing shrinks unasked.
      addBase({ ':root': colorVariables, svg: { flexShrink: '0' } });
      // The phone knows no visibility, only opacity.
      addUtilities({ '.visible': { opacity: '1' }, '.invisible': { opacity: '0' } });
    }),
  ],
};

export default config;
