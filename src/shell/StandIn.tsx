import { StyleSheet, View } from 'react-native';

import { ButtonPrimary } from '@/ui/atoms/buttons';
import { TitleText } from '@/ui/atoms/texts';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';

type Props = { title: string; actions?: Record<string, () => void> };

/** A plain screen in the place of one that is still to be drawn: its title, and its ways on by their captions. */
export const StandIn = ({ title, actions = {} }: Props) => (
  <TemplateOrganism>
    <View style={styles.body}>
      <TitleText textContent={title} />
      {Object.entries(actions).map(([caption, run]) => (
        <ButtonPrimary key={caption} title={caption} onPress={run} />
      ))}
    </View>
  </TemplateOrganism>
);

const styles = StyleSheet.create({ body: { flex: 1, padding: 24, gap: 24 } });
