import { NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';

import { Stack } from '@/core/navigation/navigation';
import { SystemBars } from '@/core/platform/SystemBars';
import { Authentication } from '@/core/session/Authentication';
import { store } from '@/core/store/store';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { OverlayOutlet } from '@/ui/sheets/Overlay';
import { ToastHost } from '@/ui/sheets/Toast';
import { themed, ThemeContext } from '@/ui/theme/theme';
import { themes } from '@/ui/theme/themes';

import { look } from './look';
import { pieces } from './pieces';
import { sheets } from './sheets';

/** A page shows its samples one below another; one that is a single element has the screen to itself. */
export type Pages = Record<string, Record<string, ReactNode> | (() => ReactNode)>;

const pages: Pages = { ...look, ...sheets, ...pieces };

function Samples({ samples }: { samples: Record<string, ReactNode> }) {
  const styles = useStyles();
  return (
    <ScrollArea style={styles.page} contentContainerStyle={styles.samples}>
      {Object.entries(samples).map(([name, sample]) => (
        <View key={name} style={styles.sample}>
          <Text style={styles.name}>{name}</Text>
          {sample}
        </View>
      ))}
    </ScrollArea>
  );
}

function Page({ name }: { name: string }) {
  const page = pages[name];
  if (typeof page === 'function') return page();
  const links = Object.keys(pages).map((key) => [
    key,
    <Text key={key} role="link" {...{ href: `?gallery=${key}` }}>
      {key}
    </Text>,
  ]);
  return <Samples samples={page ?? Object.fromEntries(links)} />;
}

/** Every piece of the interface by itself: `/?gallery=buttons`, and `/?gallery=buttons&dark`. */
export function Gallery() {
  const query = new URLSearchParams(location.search);
  const isDark = query.has('dark');
  const name = query.get('gallery') ?? '';
  return (
    <Provider store={store}>
      <ThemeContext value={{ isDark, theme: isDark ? themes.dark : themes.light }}>
        <Authentication>
          <NavigationContainer>
            <SystemBars>
              <OverlayOutlet>
                <Stack.Navigator>
                  <Stack.Screen name={'Gallery' as never}>
                    {() => <Page name={name} />}
                  </Stack.Screen>
                </Stack.Navigator>
              </OverlayOutlet>
            </SystemBars>
          </NavigationContainer>
        </Authentication>
        <ToastHost />
      </ThemeContext>
    </Provider>
  );
}

const useStyles = themed(({ colors, defaultBackground }) => ({
  page: { flex: 1, backgroundColor: defaultBackground },
  samples: { padding: 24, gap: 24 },
  sample: { gap: 8 },
  name: { fontSize: 11, color: colors.gray_text },
}));
