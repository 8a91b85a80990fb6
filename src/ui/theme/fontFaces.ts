// Each weight from its own file: the root of these packages holds all of them.
import { Figtree_300Light } from '@expo-google-fonts/figtree/300Light';
import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { Figtree_800ExtraBold } from '@expo-google-fonts/figtree/800ExtraBold';
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { OpenSans_400Regular } from '@expo-google-fonts/open-sans/400Regular';
import { OpenSans_600SemiBold } from '@expo-google-fonts/open-sans/600SemiBold';
import { OpenSans_700Bold } from '@expo-google-fonts/open-sans/700Bold';

/** One face for every weight, so that none is thickened artificially. */
const face = (fontFamily: string, path: number) => ({
  fontFamily,
  fontDefinitions: [{ path, weight: '100 900' }],
});
const faceWithBold = (fontFamily: string, path: number, bold: number) => ({
  fontFamily,
  fontDefinitions: [
    { path, weight: 400 },
    { path: bold, weight: 700 },
  ],
});

/** Free faces close to the company's own. */
export const fontFaces = [
  face('SimplonBP-Light', Figtree_300Light),
  faceWithBold('SimplonBP-Regular', Figtree_400Regular, Figtree_700Bold),
  face('SimplonBP-Medium', Figtree_500Medium),
  face('SimplonBP-Bold', Figtree_700Bold),
  face('SimplonZelto-Headline', Figtree_800ExtraBold),
  faceWithBold('OpenSans-Regular', OpenSans_400Regular, OpenSans_700Bold),
  face('OpenSans-Semibold', OpenSans_600SemiBold),
  face('OpenSans-Bold', OpenSans_700Bold),
  face('Inter-Regular', Inter_400Regular),
  face('Inter-Medium', Inter_500Medium),
];
