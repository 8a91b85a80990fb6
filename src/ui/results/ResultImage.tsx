import { cloneElement, isValidElement, type ReactElement } from 'react';
import { Image, type ImageSourcePropType, View } from 'react-native';

import type { FeedbackConfig } from './feedbackConfig';

type Props = { image?: FeedbackConfig['image']; size: number; gap?: number };

/** The picture above a title, a file or a drawing. It says nothing that the title does not say. */
export function ResultImage({ image, size, gap }: Props) {
  const picture = drawn(image, size);
  return (
    picture && (
      <View aria-hidden style={{ marginBottom: gap, alignSelf: 'flex-start' }}>
        {picture}
      </View>
    )
  );
}

function drawn(image: Props['image'], size: number) {
  if (isValidElement(image))
    return cloneElement(image as ReactElement<{ width: number; height: number }>, {
      width: size,
      height: size,
    });
  const source = typeof image === 'string' ? { uri: image } : image;
  // In the browser a picture of the app is a record with its address, on phones a number.
  const isSource = typeof source === 'number' || (source && 'uri' in source);
  if (!isSource) return null;
  return (
    <Image
      source={source as ImageSourcePropType}
      resizeMode="cover"
      style={{ width: size, height: size }}
    />
  );
}
