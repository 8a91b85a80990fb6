import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { NavigationState } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { type ColorValue, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useAnalytics } from '@/core/analytics/Analytics';
import { container, type Inside } from '@/core/navigation/navigation';
import { Tabs } from '@/core/navigation/tabs';
import { useLessMotion } from '@/core/platform/lessMotion';
import { lazyScreen, prepareSoon } from '@/ui/frames/lazyScreen';
import { useInsets } from '@/ui/frames/SafeArea';
import { HomeV2, More, Payments, ProdutosV2, SuporteV2 } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { HomeStack } from './HomeStack';

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    HomeStack: Inside;
    PaymentStack: Inside;
    ProductsStack: Inside;
    FixoraStack: Inside;
    MoreStack: Inside;
  }
}

const PaymentStack = lazyScreen(() => import('@/payments/PaymentStack'), 'PaymentStack');

const ProductsStack = lazyScreen(() => import('@/plans/ProductsStack'), 'ProductsStack');

const FixoraHomeStack = lazyScreen(
  () => import('@/diagnostics/FixoraHomeStack'),
  'FixoraHomeStack',
);

const MoreStack = lazyScreen(() => import('@/profile/MoreStack'), 'MoreStack');

const icons = {
  initialHomeIcon: HomeV2,
  paymentsIcon: Payments,
  productsIcon: ProdutosV2,
  supportIcon: SuporteV2,
  moreIcon: More,
};
type IconKey = keyof typeof icons;

function BottomTabNavigatorIcon({ name, color }: { name: IconKey; color: ColorValue }) {
  const Drawing = icons[name];
  return <Drawing testID={name} width={24} height={24} style={{ color }} />;
}

const navigationOptions = (icon: IconKey, title: string): BottomTabNavigationOptions => ({
  title,
  tabBarIcon: ({ color }) => <BottomTabNavigatorIcon name={icon} color={color} />,
});

/** The tab bar keeps clear of the system's, so the screens above it need not. */
function AboveTabBar({ children }: { children: ReactNode }) {
  const insets = { ...useInsets(), bottom: 0 };
  return <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>;
}
const screenLayout = ({ children }: { children: ReactNode }) => (
  <AboveTabBar>{children}</AboveTabBar>
);

/** Pressed again, a tab goes back as far as it can. Where an alert has opened a bill, the list does not lie below it. */
function beginWithFirstScreen(state: NavigationState) {
  const [name = ''] = state.routeNames;
  const first = state.routes.find((route) => route.name === name) ?? { name };
  return { type: 'RESET', payload: first === state.routes[0] ? state : { routes: [first] } };
}

export function TabNavigator() {
  const { tagClick } = useAnalytics();
  const { colors, defaultBackground } = useTheme().theme;
  const { bottom } = useInsets();
  const wantsNoShow = useLessMotion();
  useEffect(() => prepareSoon(PaymentStack, ProductsStack, FixoraHomeStack, MoreStack), []);
  const tagged = (tag: string) => (tab: { navigation: { isFocused: () => boolean } }) => ({
    tabPress() {
      tagClick(tag);
      if (tab.navigation.isFocused()) container.dispatch(beginWithFirstScreen);
    },
  });
  // The tabs fade into each other above the background.
  return (
    <View style={{ flex: 1, backgroundColor: defaultBackground }}>
      <Tabs.Navigator
        screenLayout={screenLayout}
        screenOptions={{
          headerShown: false,
          animation: wantsNoShow ? 'none' : 'fade',
          tabBarActiveTintColor: colors.green,
          tabBarInactiveTintColor: colors.gray_text,
          tabBarAllowFontScaling: false, // the bar has a fixed height, as those of the phones have
          // The longest label takes the whole fifth of a small screen.
          tabBarLabelStyle: {
            fontFamily: fontFamily.simplonRegular,
            fontSize: 12,
            marginHorizontal: -8,
            maxWidth: 80,
            ...({ textSizeAdjust: '100%' } as object),
          },
          tabBarStyle: {
            height: 64 + bottom,
            paddingBottom: bottom === 0 ? 8 : bottom,
            backgroundColor: colors.surface,
            borderTopColor: colors.light_gray,
          },
        }}
      >
        <Tabs.Screen
          name="HomeStack"
          component={HomeStack}
          options={navigationOptions('initialHomeIcon', texts.getTabInitialHomeText())}
          listeners={tagged('btn_tab_inicio')}
        />
        <Tabs.Screen
          name="PaymentStack"
          component={PaymentStack}
          options={navigationOptions('paymentsIcon', texts.getTabPaymentsText())}
          listeners={tagged('btn_tab_pagamentos')}
        />
        <Tabs.Screen
          name="ProductsStack"
          component={ProductsStack}
          options={navigationOptions('productsIcon', texts.getTabProductsText())}
          listeners={tagged('btn_tab_produtos')}
        />
        <Tabs.Screen
          name="FixoraStack"
          component={FixoraHomeStack}
          options={navigationOptions('supportIcon', texts.getTabSupportText())}
          listeners={tagged('btn_tab_suporte')}
        />
        <Tabs.Screen
          name="MoreStack"
          component={MoreStack}
          options={navigationOptions('moreIcon', texts.getTabMoreText())}
          listeners={tagged('btn_tab_mais')}
        />
      </Tabs.Navigator>
    </View>
  );
}
