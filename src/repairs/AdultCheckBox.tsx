import { TextCheckBox } from '@/ui/atoms/TextCheckBox';
import { texts } from '@/ui/texts/texts';

/** The promise that an adult will let the technician in. */
export const AdultCheckBox = (props: { selected: boolean; onPress: () => void }) => (
  <TextCheckBox {...props} text={texts.getWillBeOverEighteenText()} isBoxFirst />
);
