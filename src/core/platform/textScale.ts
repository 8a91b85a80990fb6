import { useWindowDimensions } from 'react-native';

/** How many times larger than designed the customer has set all texts. */
export const useTextScale = () => useWindowDimensions().fontScale;
