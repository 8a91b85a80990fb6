import type { ComponentProps, ComponentRef } from 'react';
import type { Pressable, View } from 'react-native';

type Part = ComponentRef<typeof View>;
const arrows = new WeakSet<object>();

/** The `ref` of a back arrow. */
export const joinBackArrows: ComponentProps<typeof Pressable>['ref'] = (arrow: Part | null) => {
  if (arrow) arrows.add(arrow);
};

/** All back arrows count as one control: whoever presses twice goes back twice, as everywhere on a phone. */
export function isInBackArrow(part: Part) {
  let around: Part['parentNode'] = part;
  while (around && !arrows.has(around)) around = around.parentNode;
  return Boolean(around);
}
