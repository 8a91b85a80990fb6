import { fontFaces } from './fontFaces';

/** By rules alone the browser loads each face when a text first needs it. */
const rules = fontFaces.flatMap(({ fontFamily, fontDefinitions }) =>
  fontDefinitions.map(({ path, weight }) => {
    const source = path as unknown as string; // the address of the file
    return `@font-face { font-family: '${fontFamily}'; font-weight: ${weight}; font-display: swap; src: url('${source}') }`;
  }),
);
const style = document.createElement('style');
style.textContent = rules.join('\n');
document.head.append(style);
