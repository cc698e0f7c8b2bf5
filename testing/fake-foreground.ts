const listeners = new Set<(state: string) => void>();

/** In place of React Native's own: whether the app is in front is told by the test. */
export const AppState = {
  currentState: 'active',
  addEventListener(_event: string, listener: (state: string) => void) {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  },
};

export function tellAppState(state: 'active' | 'inactive' | 'background'): void {
  AppState.currentState = state;
  for (const listener of [...listeners]) listener(state);
}

/** The app in the background for a while, with its timers asleep. The test must hold the clock. */
export function leaveFor(ms: number): void {
  tellAppState('background');
  jest.setSystemTime(Date.now() + ms);
  tellAppState('active');
}

export function appStateListeners(): number {
  return listeners.size;
}

/** Ends the app: the next `require` loads its modules anew. The device keeps what it holds. */
export function endApp(): void {
  listeners.clear();
  jest.resetModules();
}
