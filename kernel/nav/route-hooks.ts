import { useNavigation, usePathname, useRoute } from 'expo-router';
import { useSyncExternalStore } from 'react';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { type HarmonyParams, type HarmonyRouteState, harmonyRouter } from './harmony-router';
import type { RouteParam } from './route-param';

export type RouteParams = Readonly<Record<string, RouteParam>>;

// The platform never changes while the app runs, so neither does the hook behind each of these two.

export const useAppPathname: () => string = IS_HARMONY ? useHarmonyPathname : usePathname;

/** The parameters of the route that the calling screen belongs to. */
export const useAppSearchParams: () => RouteParams = IS_HARMONY
  ? useHarmonySearchParams
  : useRouteParams;

/** The parameters as the link had them: the router's own hook decodes them a second time. */
function useRouteParams(): RouteParams {
  return (useRoute().params as RouteParams | undefined) ?? NO_PARAMS;
}

const NO_PARAMS: RouteParams = {};

/** Changes parameters of the route that the calling screen belongs to, also while another is in front. */
export function useSetRouteParams(): (params: RouteParams) => void {
  return useNavigation<{ setParams(params: RouteParams): void }>().setParams;
}

export function useHarmonyRouteState(): HarmonyRouteState {
  return useSyncExternalStore(harmonyRouter.subscribe, harmonyRouter.getState);
}

export function useHarmonyPathname(): string {
  return useHarmonyRouteState().currentPath;
}

export function useHarmonySearchParams(): HarmonyParams {
  return useHarmonyRouteState().params;
}
