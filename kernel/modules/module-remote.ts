import { createBroadcast } from '@/kernel/signals/broadcast';
import type { ExtraChannel } from './extra-channels';
import type { ModuleRemote } from './module-rule';

const changes = createBroadcast();
let remote: ModuleRemote | null = null;
let extraChannels: ExtraChannel[] = [];
let ready = false;

export function readModuleRemote(): ModuleRemote | null {
  return remote;
}

/** The same list until the next change, so that a screen may hold it as its snapshot. */
export function readExtraChannels(): ExtraChannel[] {
  return extraChannels;
}

/** Whether a configuration has been applied. Before that every gate answers from the defaults. */
export function isModuleRemoteReady(): boolean {
  return ready;
}

/** Without `extras` the held channels stay; null empties them. */
export function applyModuleRemote(next: ModuleRemote | null, extras?: ExtraChannel[] | null): void {
  const nextChannels = extras === undefined ? extraChannels : (extras ?? []);
  if (ready && isSame(remote, next) && isSame(extraChannels, nextChannels)) return;
  remote = next;
  extraChannels = nextChannels;
  ready = true;
  changes.emit();
}

/** Tells the listeners that the app's channel has changed, since it also decides which modules are on. */
export function notifyModules(): void {
  changes.emit();
}

export function subscribeModules(listener: () => void): () => void {
  return changes.subscribe(() => listener());
}

function isSame(held: unknown, next: unknown): boolean {
  return JSON.stringify(held) === JSON.stringify(next);
}
