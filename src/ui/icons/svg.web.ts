import { unstable_createElement as createElement } from 'react-native-web';

const element = (name: string) => (props: object) => createElement(name, props);

/** A browser draws these by itself, which spares the start the library that the phones need. */
export const Svg = element('svg');
export const Path = element('path');
export const Ellipse = element('ellipse');
