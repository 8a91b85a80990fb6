import { Dimensions, PixelRatio } from 'react-native';

const windowHeight = Dimensions.get('window').height;

/** A size that grows with the height of the window and with the system's text size. */
export const pxToDp = (size: number) => (PixelRatio.getFontScale() * size * windowHeight) / 680;
