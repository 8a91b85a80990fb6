/*
 * Shows the reasons for giving up an add-on as a list of check boxes and works out the new choice
 * after each press. The component keeps no state: the parent holds the choice, gets the next one
 * through the change callback and passes it back in. Box and name share one toggle, so a press on
 * either does the same.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AddonCancelReason } from '@/core/store/records';
import { DefaultCheckBox } from '@/ui/atoms/DefaultCheckBox';
import { Separator } from '@/ui/atoms/Separator';
import { MessageText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';

export const MAX_REASONS = 3;

type Reasons = readonly AddonCancelReason[];

/** The last reason of the list says "none of these", so it never stands beside another. */
function handleSelectMotive(reasons: Reasons, chosen: Reasons, pressed: AddonCancelReason) {
  // Reasons are compared by identity, so the chosen ones must be the same objects as those in the
  // list.
  const none = reasons.at(-1)!;
  if (chosen.includes(pressed)) return chosen.filter((reason) => reason !== pressed);
  // Pressing the last reason drops the others, and pressing another drops the last one, so either
  // way a single reason remains.
  if (pressed === none || chosen.includes(none)) return [pressed];
  // With three chosen, a fourth press returns the same array and nothing changes until one is
  // taken out.
  if (chosen.length >= MAX_REASONS) return chosen;
  // Filtering the full list keeps its order: with A and C chosen, pressing B gives A, B, C.
  return reasons.filter((reason) => reason === pressed || chosen.includes(reason));
}

type Props = {
  reasons: Reasons;
  /** Members of `reasons`, in its order. */
  chosen: Reasons;
  onChange: (chosen: Reasons) => void;
  /** The tag of a press on the box itself. */
  boxTagOf?: (reason: AddonCancelReason) => string;
};

/** Why the customer gives up an add-on. */
export function ReasonChecklist({ reasons, chosen, onChange, boxTagOf }: Props) {
  return reasons.map((reason, index) => {
    const toggle = () => onChange(handleSelectMotive(reasons, chosen, reason));
    return (
      <Fragment key={reason.nome}>
        {index > 0 && index === reasons.length - 1 && <Separator style={styles.line} />}
        <View style={styles.row}>
          <DefaultCheckBox
            aria-label={reason.nome}
            testID={`checkbox_${reason.posicao ?? index}`}
            selected={chosen.includes(reason)}
            tagId={boxTagOf?.(reason)}
            onPress={toggle}
          />
          <Touchable aria-hidden tabIndex={-1} onPress={toggle} style={styles.name}>
            <MessageText textContent={reason.nome} />
          </Touchable>
        </View>
      </Fragment>
    );
  });
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, paddingVertical: 12, paddingStart: 16 },
  line: { marginVertical: 8 },
});
