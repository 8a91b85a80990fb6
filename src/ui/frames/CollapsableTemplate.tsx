import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type ScrollView, useWindowDimensions, View } from 'react-native';

import { genericClick } from '@/core/analytics/events';

import { growth } from '../atoms/growth';
import { ScrollArea } from '../atoms/ScrollArea';
import { Touchable } from '../atoms/Touchable';
import { Icon } from '../icons/Icon';
import { joinBackArrows } from '../sheets/backArrows';
import { texts } from '../texts/texts';
import { fontFamily } from '../theme/fonts';
import { themed, useTheme } from '../theme/theme';

export type CollapsableProps = {
  children?: ReactNode;
  title: string;
  /** Shows the arrow that leads back. */
  backFunction?: () => void;
  /** A change repeats the scrolling to `scrollTo`. */
  hasScrollToTop?: boolean;
  scrollTo?: number;
};

const tagClickMyProfileGoBack = () =>
  genericClick('ev_ptv_meu_perfil', 'btn_voltar', 'app_ptv_meu_perfil', 'clicou');

const AnimatedScrollArea = Animated.createAnimatedComponent(ScrollArea);
const growing = growth(32);

/** On a low screen the header leaves room for what the customer came for. */
const heightOn = (windowHeight: number) => Math.max(170, Math.min(300, 0.38 * windowHeight));

/** A page whose large green header shrinks as the content scrolls under it. */
export function CollapsableTemplate(props: CollapsableProps) {
  const { children, title, backFunction, hasScrollToTop, scrollTo } = props;
  const { largeHeader } = useTheme().theme;
  const styles = useStyles();
  const openHeight = heightOn(useWindowDimensions().height);
  const [offset] = useState(() => new Animated.Value(0));
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  useEffect(() => {
    if (typeof scrollTo === 'number') list.current?.scrollTo({ y: scrollTo, animated: true });
  }, [hasScrollToTop, scrollTo]);

  const shrinking = (by: number, from: number, to: number) =>
    offset.interpolate({ inputRange: [0, by], outputRange: [from, to], extrapolate: 'clamp' });
  const height = backFunction
    ? shrinking(230, openHeight, 170)
    : shrinking(openHeight - 120, openHeight, 120);

  return (
    <View style={styles.page}>
      <Animated.View testID="collapsableHeader" style={[styles.header, { height }]}>
        {backFunction && (
          <Touchable
            ref={joinBackArrows}
            testID={texts.getArrowBackIconText()}
            aria-label={texts.getBackText()}
            hitSlop={10}
            style={styles.back}
            onPress={() => {
              if (title === texts.getMyProfileText()) tagClickMyProfileGoBack();
              backFunction();
            }}
          >
            <Icon name={texts.getArrowBackIconText()} style={{ color: largeHeader.textColor }} />
          </Touchable>
        )}
        <Animated.Text
          role="heading"
          maxFontSizeMultiplier={growing.maxFontSizeMultiplier}
          style={[styles.title, { fontSize: shrinking(180, 32, 24) }, growing.style]}
        >
          {title}
        </Animated.Text>
      </Animated.View>
      <AnimatedScrollArea
        ref={list}
        testID={title}
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver: false, // heights and sizes of texts cannot be animated natively
        })}
        contentContainerStyle={[styles.content, { paddingTop: openHeight }]}
      >
        {children}
      </AnimatedScrollArea>
    </View>
  );
}

const useStyles = themed(({ largeHeader, defaultBackground }) => ({
  page: { flex: 1, backgroundColor: defaultBackground },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    paddingTop: 20,
    backgroundColor: largeHeader.backgroundColor,
  },
  back: { position: 'absolute', top: 50, left: 24 },
  title: {
    position: 'absolute',
    left: 24,
    right: 24,
    bottom: 40,
    color: largeHeader.textColor,
    fontFamily: fontFamily.simplonZelto,
  },
  content: { flexGrow: 1, backgroundColor: defaultBackground },
}));
