import { type ComponentType, useEffect, useLayoutEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { useWhenShown } from '@/core/navigation/useWhenShown';

import { ButtonSecondary } from '../atoms/buttons';
import { Loading } from '../atoms/Loading';
import { MessageText } from '../atoms/texts';
import { ActionBarArrow } from '../bars/actionBars';
import { texts } from '../texts/texts';
import { TemplateOrganism } from './TemplateOrganism';

type RouteProps = { route: { name: string } };
type Screen = ComponentType<any>;

/** The routes whose code is still being loaded, with what is to follow. */
const awaited = new Map<string, () => void>();

/** Acts at once, or as soon as the route has its screen: a stack does not hold one before it is loaded. */
export function onceLoaded(routeName: string, action: () => void) {
  if (awaited.has(routeName)) awaited.set(routeName, action);
  else action();
}

/** A screen or a stack, the export `name` of a file whose code is loaded when it is first shown. */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<NoInfer<Name>, Screen>>,
  name: Name,
) {
  let loaded: Screen | undefined;
  const prepare = async () => {
    loaded ??= (await load())[name];
    return loaded;
  };
  /** A phone has all code, and Expo's `import()` hands it out at once beside its promise. */
  const atOnce = () => {
    const isThere = loaded !== undefined || Platform.OS === 'web';
    if (!isThere) loaded = (load() as { _result?: Record<string, Screen> })._result?.[name];
    return loaded;
  };

  function LazyScreen(props: RouteProps) {
    const [Loaded, setLoaded] = useState(atOnce);
    const routeName = props.route.name;
    // Comes after the effects of what was loaded, so that a stack has its first screen by then.
    useEffect(() => {
      const follow = awaited.get(routeName);
      if (!Loaded || !follow) return;
      awaited.delete(routeName);
      follow();
    }, [Loaded, routeName]);
    return Loaded ? (
      <Loaded {...props} />
    ) : (
      <Wait {...props} load={prepare} onLoad={(screen) => setLoaded(() => screen)} />
    );
  }
  return Object.assign(LazyScreen, { prepare });
}

/** A little after what is on display, a browser fetches what will probably be opened next. The phones have it all. */
export function prepareSoon(...screens: { prepare: () => Promise<unknown> }[]) {
  if (Platform.OS !== 'web') return;
  setTimeout(() => screens.forEach(({ prepare }) => void prepare().catch(() => {})), 1000);
}

type WaitProps = RouteProps & {
  load: () => Promise<Screen>;
  onLoad: (screen: Screen) => void;
};

function Wait({ route, load, onLoad }: WaitProps) {
  const [hasFailed, setHasFailed] = useState(false);
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), 300);
    return () => clearTimeout(timer);
  }, []);
  useLayoutEffect(() => {
    awaited.set(route.name, () => {});
  }, [route.name]);

  const fetch = () => {
    setHasFailed(false);
    load().then(onLoad, () => setHasFailed(true));
  };
  useWhenShown(fetch);

  return (
    <TemplateOrganism>
      {hasFailed && <ActionBarArrow />}
      <View style={styles.screen} testID={hasFailed ? undefined : 'codeOnItsWay'}>
        {hasFailed ? (
          <>
            <MessageText textContent={texts.getNetworkErrorWarningText()} />
            <ButtonSecondary title={texts.getTryAgainText()} onPress={fetch} />
          </>
        ) : (
          isSlow && <Loading />
        )}
      </View>
    </TemplateOrganism>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
});
