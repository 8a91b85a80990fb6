import type { NavigationAction, NavigationState } from '@react-navigation/native';

type Target = { screen?: string; params?: Target };
type Route = { key?: string; params?: Target };

const copyOf = (target?: Target): Target | undefined =>
  target?.screen === undefined ? target : { ...target, params: copyOf(target.params) };

/**
 * The library follows one and the same `{ screen }` object only once. So every action brings copies, and
 * a table of destinations can be used again and again. What an open route has been led to already stays
 * the same: a press on its tab hands it in once more.
 */
export function withOwnTargets<Action extends NavigationAction>(
  { routes: open }: NavigationState,
  action: Action,
): Action {
  const { params, routes } = (action.payload ?? {}) as { params?: Target; routes?: Route[] };
  const own = {
    ...(params && !open.some((route) => route.params === params) && { params: copyOf(params) }),
    ...(routes && {
      routes: routes.map((route) =>
        route.key ? route : { ...route, params: copyOf(route.params) },
      ),
    }),
  };
  return { ...action, payload: { ...action.payload, ...own } };
}
