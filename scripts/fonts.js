// Cuts the faces in use down to the Latin letters, into src/assets/fonts: a fifth of their size.
// It runs after each installation and before `start` and `test`. Other characters come from the phone's own font.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';

import subsetFont from 'subset-font';

const faces = {
  figtree: ['Figtree', '300Light', '400Regular', '500Medium', '700Bold', '800ExtraBold'],
  inter: ['Inter', '400Regular', '500Medium'],
  'open-sans': ['OpenSans', '400Regular', '600SemiBold', '700Bold'],
};

const range = (first, last) =>
  String.fromCodePoint(...Array.from({ length: last - first + 1 }, (_, place) => first + place));
const latin = `${range(0x20, 0x7e)}${range(0xa0, 0xff)}–—‘’“”•…€™−`;

/** What texts are drawn with by default; the others would bring their own sets of letters along. */
const keepFeatures = ['kern', 'liga', 'calt', 'ccmp', 'locl', 'mark', 'mkmk'];

mkdirSync('src/assets/fonts', { recursive: true });
for (const [source, [family, ...weights]] of Object.entries(faces)) {
  for (const weight of weights) {
    const file = `${family}_${weight}.ttf`;
    const whole = readFileSync(`node_modules/@expo-google-fonts/${source}/${weight}/${file}`);
    writeFileSync(`src/assets/fonts/${file}`, await subsetFont(whole, latin, { keepFeatures }));
  }
}
