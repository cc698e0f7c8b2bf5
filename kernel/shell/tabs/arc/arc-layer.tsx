/*
 * Connects the arc menu to its store: the store's state decides whether and how high the menu
 * shows, and its events go back there.
 */
import { useSyncExternalStore } from 'react';
import { KernelArcMenu } from './arc-menu';
import { closeArcMenu, currentArcMenu, performArcAction, subscribeArcMenu } from './arc-menu-store';

/** Over the whole app, mounted once. */
export function KernelArcLayer() {
  const { open, bottom } = useSyncExternalStore(subscribeArcMenu, currentArcMenu);
  return (
    <KernelArcMenu
      visible={open}
      bottomOffset={bottom}
      onAction={performArcAction}
      onDismiss={closeArcMenu}
    />
  );
}
