import { StatusBar, type StatusBarProps } from 'react-native';
import { registerCapability } from './capability-registry';
import type { CapabilityContext } from './capability-types';
import { createRunKeeper } from './run-keeper';

/** The color of the icons and the clock on the status bar. "auto" leaves the choice to Orvanta. */
const INKS: ReadonlyMap<unknown, StatusBarProps['barStyle']> = new Map([
  ['light', 'light-content'],
  ['dark', 'dark-content'],
]);

interface Look {
  hidden?: boolean;
  entry: ReturnType<typeof StatusBar.pushStackEntry>;
}

const looks = createRunKeeper<Look>(({ entry }) => StatusBar.popStackEntry(entry));

export function registerStatusBarCapability(): void {
  registerCapability({
    id: 'system.statusBar.set',
    tier: 0,
    label: '设置状态栏样式',
    handler: (payload, context) => {
      try {
        setStatusBar(payload, context);
      } catch {
        // A browser has no such bar; a page looks the same without it.
      }
      return { ok: true };
    },
  });
}

function setStatusBar(
  { style, hidden: wish }: { style?: unknown; hidden?: unknown },
  context: CapabilityContext,
): void {
  const before = looks.get(context);
  const hidden = typeof wish === 'boolean' ? wish : before?.hidden;
  const barStyle = INKS.get(style);
  const look = { ...(barStyle && { barStyle }), ...(hidden !== undefined && { hidden }) };
  const entry = before
    ? StatusBar.replaceStackEntry(before.entry, look)
    : StatusBar.pushStackEntry(look);
  looks.set(context, { hidden, entry });
}
