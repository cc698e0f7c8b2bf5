/*
 * Keeps the server's order of the arc menu in one shared cell, which readers poll or subscribe to.
 * Null in it stands for no usable order.
 */
import { createCell } from '@/kernel/signals/cell';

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

const remoteOrder = createCell<readonly ArcAction[] | null>(null);

export const getRemoteArcOrder = remoteOrder.get;

/** The arc menu's order as the server sends it; anything without a known action falls back to ours. */
export function setRemoteArcOrder(list: unknown): void {
  // Filtering keeps the sequence and any duplicates: ['vip', 'x', 'today'] becomes ['vip',
  // 'today'], while ['x'] and a value that is no list both end as null.
  const known = Array.isArray(list) ? list.filter(isArcAction) : [];
  remoteOrder.set(known.length > 0 ? known : null);
}

export function subscribeArcConfig(listener: () => void): () => void {
  return remoteOrder.subscribe(() => listener());
}

function isArcAction(value: unknown): value is ArcAction {
  return ALL_ARC_ACTIONS.some((action) => action === value);
}
