/*
 * Maps the words a page uses for touch feedback to the app's own haptic kinds. Four capabilities
 * differ only in the map they look in and the kind they fall back to; registerHaptic gives them a
 * common handler.
 */
import { type HapticKind, haptic } from '@/kernel/platform/haptics';
import { registerCapability } from './capability-registry';

/**
 * Keys are typed unknown so that a payload value can be looked up unchecked: a wrong type simply
 * finds nothing.
 */
const IMPACTS: ReadonlyMap<unknown, HapticKind> = new Map([
  ['medium', 'send'],
  ['heavy', 'confirm'],
]);
const NOTICES: ReadonlyMap<unknown, HapticKind> = new Map([
  ['success', 'success'],
  ['warning', 'warning'],
  ['error', 'error'],
]);
const STYLES: ReadonlyMap<unknown, HapticKind> = new Map([
  ...IMPACTS,
  ...NOTICES,
  ['selection', 'selection'],
]);

/**
 * These always answer with success, even when the user has switched vibration off: a page can't do anything about that.
 */
export function registerHapticCapabilities(): void {
  // Takes impact and notice words alike: 'heavy' gives 'confirm', 'error' gives 'error', and an
  // unknown or missing style gives 'light'.
  registerHaptic('system.haptic.trigger', '触觉反馈', ({ style }) => STYLES.get(style) ?? 'light');
  registerHaptic(
    'system.haptic.impact',
    '碰撞触觉反馈',
    ({ style }) => IMPACTS.get(style) ?? 'light',
  );
  registerHaptic(
    'system.haptic.notification',
    '通知触觉反馈',
    ({ type }) => NOTICES.get(type) ?? 'success',
  );
  registerHaptic('system.haptic.selection', '选择触觉反馈', () => 'selection');
}

function registerHaptic(
  id: string,
  label: string,
  kindOf: (payload: { style?: unknown; type?: unknown }) => HapticKind,
): void {
  const handler = (payload: object) => {
    haptic(kindOf(payload));
    return { ok: true };
  };
  registerCapability({ id, tier: 0, label, handler });
}
