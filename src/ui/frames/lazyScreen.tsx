import {
  type ComponentType,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
} from 'react';
import { Platform, StyleSheet, View } from 'react-native';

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

/**
 * A screen or a stack, the export `name` of a file whose code is loaded when it is first shown.
 * The press that opens it is answered at once, by an empty page; the screen is drawn after that frame.
 */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<NoInfer<Name>, Screen>>,
  name: Name,
) {
  let loaded: Screen | undefined;
  const prepare = async () => {
    loaded ??= (await load())[name];
    return loaded;
  };

  function LazyScreen(props: RouteProps) {
    const [screen, setScreen] = useState(() => loaded);
    const isAnswered = useDeferredValue(true, false);
    const Loaded = isAnswered ? screen : undefined;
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
      <Wait
        {...props}
        isDue={isAnswered}
        load={prepare}
        onLoad={(arrived) => setScreen(() => arrived)}
      />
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
  /** Even asking for the code takes time, so that waits for the frame, too. */
  isDue: boolean;
  load: () => Promise<Screen>;
  onLoad: (screen: Screen) => void;
};

function Wait({ route, isDue, load, onLoad }: WaitProps) {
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
  const begin = useEffectEvent(fetch);
  useEffect(() => {
    if (isDue) begin();
  }, [isDue]);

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
