import { type ReactNode, useSyncExternalStore } from 'react';
import type { ModuleId } from './module-ids';
import { isModuleRemoteReady, readModuleRemote, subscribeModules } from './module-remote';
import { isModuleOnNow } from './module-rule';

export function useModuleOn(id: ModuleId): boolean {
  return useSyncExternalStore(subscribeModules, () => isModuleOnNow(id, readModuleRemote()));
}

/** What must not act on the defaults (a fallback lane, a first segment) waits for this. */
export function useModulesReady(): boolean {
  return useSyncExternalStore(subscribeModules, isModuleRemoteReady);
}

interface ModuleGateProps {
  id: ModuleId;
  children: ReactNode;
}

export function ModuleGate({ id, children }: ModuleGateProps) {
  return useModuleOn(id) ? children : null;
}
