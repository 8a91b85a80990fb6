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

/** Free faces close to the company's own, cut to size by scripts/fonts.js. */
export const fontFaces = [
  face('SimplonBP-Light', require('@/assets/fonts/Figtree_300Light.ttf')),
  faceWithBold(
    'SimplonBP-Regular',
    require('@/assets/fonts/Figtree_400Regular.ttf'),
    require('@/assets/fonts/Figtree_700Bold.ttf'),
  ),
  face('SimplonBP-Medium', require('@/assets/fonts/Figtree_500Medium.ttf')),
  face('SimplonBP-Bold', require('@/assets/fonts/Figtree_700Bold.ttf')),
  face('SimplonZelto-Headline', require('@/assets/fonts/Figtree_800ExtraBold.ttf')),
  faceWithBold(
    'OpenSans-Regular',
    require('@/assets/fonts/OpenSans_400Regular.ttf'),
    require('@/assets/fonts/OpenSans_700Bold.ttf'),
  ),
  face('OpenSans-Semibold', require('@/assets/fonts/OpenSans_600SemiBold.ttf')),
  face('OpenSans-Bold', require('@/assets/fonts/OpenSans_700Bold.ttf')),
  face('Inter-Regular', require('@/assets/fonts/Inter_400Regular.ttf')),
  face('Inter-Medium', require('@/assets/fonts/Inter_500Medium.ttf')),
];
