import { createBroadcast } from '@/kernel/signals/broadcast';

export type ArcAction =
  | 'profile'
  | 'vip'
  | 'favorites'
  | 'works'
  | 'settings'
  | 'search'
  | 'create'
  | 'wonder'
  | 'today'
  | 'assistant'
  | 'explore'
  | 'apps';

export const ALL_ARC_ACTIONS: readonly ArcAction[] = [
  'profile',
  'vip',
  'favorites',
  'works',
  'settings',
  'search',
  'create',
  'wonder',
  'today',
  'assistant',
  'explore',
  'apps',
];

const changes = createBroadcast();
let remoteOrder: readonly ArcAction[] | null = null;

/** The arc menu's order as the server sends it; anything without a known action falls back to ours. */
export function setRemoteArcOrder(list: unknown): void {
  const known = Array.isArray(list) ? list.filter(isArcAction) : [];
  remoteOrder = known.length > 0 ? known : null;
  changes.emit();
}

export function getRemoteArcOrder(): readonly ArcAction[] | null {
  return remoteOrder;
}

export function subscribeArcConfig(listener: () => void): () => void {
  return changes.subscribe(listener);
}

function isArcAction(value: unknown): value is ArcAction {
  return ALL_ARC_ACTIONS.some((action) => action === value);
}
