import { createBroadcast } from '@/kernel/signals/broadcast';

// The file router does not run on HarmonyOS. This one keeps the path and its parameters in memory.

export type HarmonyParams = Readonly<Record<string, string>>;

interface HarmonyRoute {
  path: string;
  params: HarmonyParams;
}

export interface HarmonyRouteState {
  currentPath: string;
  params: HarmonyParams;
  /** The way here; its last entry is the current route. */
  stack: readonly HarmonyRoute[];
}

const HOME: HarmonyRoute = { path: '/', params: {} };

const changes = createBroadcast<HarmonyRouteState>();
let state = stateOf([HOME]);

export const harmonyRouter = {
  getState: () => state,

  subscribe(listener: (state: HarmonyRouteState) => void): () => void {
    const unsubscribe = changes.subscribe(listener);
    listener(state);
    return unsubscribe;
  },

  /** Each path stands in the way back once: where one was visited before, its entry moves here. */
  navigate(href: string): void {
    const route = routeTo(href);
    show([...state.stack.filter(({ path }) => path !== route.path), route]);
  },

  push(href: string): void {
    show([...state.stack, routeTo(href)]);
  },

  replace(href: string): void {
    show([...state.stack.slice(0, -1), routeTo(href)]);
  },

  back(): boolean {
    if (!harmonyRouter.canGoBack()) return false;
    show(state.stack.length > 1 ? state.stack.slice(0, -1) : [HOME]);
    return true;
  },

  canGoBack: () => state.stack.length > 1 || state.currentPath !== HOME.path,

  /** A name without a value is removed. */
  setParams(changed: Record<string, string | undefined>): void {
    const entries = Object.entries(changed);
    if (entries.every(([name, value]) => state.params[name] === value)) return;
    const params = Object.fromEntries(
      Object.entries({ ...state.params, ...changed }).filter(([, value]) => value !== undefined),
    ) as HarmonyParams;
    show([...state.stack.slice(0, -1), { path: state.currentPath, params }]);
  },
};

function show(stack: readonly HarmonyRoute[]): void {
  state = stateOf(stack);
  changes.emit(state);
}

function stateOf(stack: readonly HarmonyRoute[]): HarmonyRouteState {
  const { path, params } = stack[stack.length - 1] ?? HOME;
  return { currentPath: path, params, stack };
}

/** The same screen keeps the parameters that the address doesn't name; another one starts without. */
function routeTo(href: string): HarmonyRoute {
  const route = readHref(href);
  if (route.path !== state.currentPath) return route;
  return { path: route.path, params: { ...state.params, ...route.params } };
}

function readHref(href: string): HarmonyRoute {
  const [pathText = '', query = ''] = href.split('?');
  const path = pathText || '/';
  const params: Record<string, string> = {};
  for (const pair of query.split('&')) {
    const [name = '', value = ''] = pair.split('=');
    if (name) params[decode(name)] = decode(value);
  }
  const [, screen, id] = path.split('/');
  const name = screen === 'chat' ? 'threadId' : screen === 'run' ? 'appId' : null;
  if (name && id && !params[name]) params[name] = decode(id);
  return { path, params };
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
