import { type ReactNode, useSyncExternalStore } from 'react';
import type { ModuleId } from './module-ids';
import { isModuleRemoteReady, readModuleRemote, subscribeModules } from './module-remote';
import { isModuleOnNow } from './module-rule';

export function useModuleOn(id: ModuleId): boolean {
  return useSyncExternalStore(subscribeModules, () => isModuleOnNow(id, readModuleRemote()));
}

/**
 * False while only the defaults are known. A choice that depends on the server's switches, such as the first segment of
 * a screen, has to wait for this.
 */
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
