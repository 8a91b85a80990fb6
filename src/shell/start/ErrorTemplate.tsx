import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { images } from '@/ui/theme/images';
import { useTheme } from '@/ui/theme/theme';

type Props = {
  picture: ImageSourcePropType;
  size: readonly [width: number, height: number];
  title: string;
  message: string;
  messageColor?: string;
  children?: ReactNode;
};

/** In place of the app, when it cannot be used: a picture, what is the matter, and perhaps a way on. */
export function ErrorTemplate({ picture, size, title, message, messageColor, children }: Props) {
  const { text } = useTheme().theme;
  const [width, height] = size;
  // On a low screen the picture makes room for the way on.
  const scale = Math.min(1, (useWindowDimensions().height * 0.36) / height);
  return (
    <TemplateOrganism>
      <ScrollArea contentContainerStyle={styles.page}>
        <Image source={images.logoZELTO} accessible aria-label="Zelto" style={styles.logo} />
        <View style={styles.picture}>
          <Image
            source={picture}
            aria-hidden
            style={{ width: width * scale, height: height * scale }}
          />
        </View>
        <TitleText textContent={title} />
        <MessageText textContent={message} color={messageColor ?? text.message.color} />
        {children}
      </ScrollArea>
    </TemplateOrganism>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 24, gap: 16 },
  logo: { width: 56, height: 35 },
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
