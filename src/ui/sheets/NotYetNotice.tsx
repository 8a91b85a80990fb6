/*
 * Shows a `DefaultDialogOrganism` with a warning icon and a single button text. The caller's props
 * are spread first, so title size, icon and button text here cannot be replaced.
 */
import { StyleSheet, View } from 'react-native';

import { DefaultIcon } from '../atoms/DefaultIcon';
import { texts } from '../texts/texts';
import { DefaultDialogOrganism, type DefaultDialogOrganismProps } from './DefaultDialogOrganism';

/**
 * The narrow choice leaves out button actions: a caller can name the primary button's tag but not
 * give it something to do.
 */
type Props = Pick<
  DefaultDialogOrganismProps,
  'refRBSheet' | 'height' | 'title' | 'subTitle' | 'tagId' | 'primaryButtonTagId'
>;

/** Why something has to wait, mostly for the installation. */
export const NotYetNotice = (props: Props) => (
  <DefaultDialogOrganism
    {...props}
    titleFontSize={20}
    icon={() => (
      <View style={styles.icon}>
        <DefaultIcon iconType="warning" props={{ width: 32 }} />
      </View>
    )}
    primaryButtonText={texts.getSimpleGoItText()}
  />
);

const styles = StyleSheet.create({ icon: { marginBottom: 16 } });
