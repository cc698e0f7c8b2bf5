import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { createRoot } from 'test-renderer';
import { KernelProviders } from '@/kernel/shell/boot/kernel-providers';
import { LATE_STEPS } from '@/kernel/shell/boot/late-steps';
import { createCell } from '@/kernel/signals/cell';
import { runLate } from '@/kernel/signals/late-work';

// Runs inside the app, as its root does.

let opened = 0;
const screens = createCell<readonly ReactNode[]>([]);

export function showRoot(): void {
  runLate(LATE_STEPS);
  createRoot({
    onUncaughtError(error) {
      throw error;
    },
  }).render(
    <KernelProviders>
      <Screens />
    </KernelProviders>,
  );
}

function Screens() {
  return useSyncExternalStore(screens.subscribe, screens.get);
}

/** Opens a screen that is nothing but its hook. `now` is what the hook gave last. */
export function openScreen<T>(useNow: () => T) {
  const screen = { now: undefined as T, close };
  const view = <Screen key={opened} useNow={useNow} show={(now) => (screen.now = now as T)} />;
  function close() {
    screens.set(screens.get().filter((other) => other !== view));
  }
  opened += 1;
  screens.set([...screens.get(), view]);
  return screen;
}

/** For a sheet: it opens over a screen that has been there for a moment. */
export function useIsOpen(): boolean {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    const opening = setTimeout(() => setIsOpen(true), 200);
    return () => clearTimeout(opening);
  }, []);
  return isOpen;
}

function Screen({ useNow, show }: { useNow: () => unknown; show: (now: unknown) => void }) {
  show(useNow());
  return null;
}
