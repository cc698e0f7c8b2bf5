import { activeLocale } from '@/kernel/i18n/active-locale';
import { TOAST_TEXTS } from '@/kernel/i18n/english/toast';
import { textsNow } from '@/kernel/i18n/texts';
// biome-ignore lint/style/noRestrictedImports: a toast may bring its text in all languages.
import { type LocaleText, translate } from '@/kernel/i18n/translate';
import { containsTechJargon, sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { type HapticKind, haptic } from '@/kernel/platform/haptics';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createOnce } from '@/kernel/signals/single-flight';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { stillSameHand, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import {
  type ToastAction,
  type ToastItem,
  type ToastType,
  TURN_MS,
  toastQueue,
} from './toast-queue';

export interface ToastOptions extends Pick<ToastItem, 'about' | 'isSo'> {
  type?: ToastType;
  /** Null shows none; left out, the type brings its own. */
  icon?: AppIconName | null;
  durationMs?: number;
  action?: ToastAction;
}

const TYPES: Record<
  ToastType,
  { icon: AppIconName; feedback: HapticKind; ifEmpty: 'done' | 'failed' }
> = {
  success: { icon: 'check', feedback: 'success', ifEmpty: 'done' },
  error: { icon: 'close', feedback: 'error', ifEmpty: 'failed' },
  warning: { icon: 'bulb', feedback: 'warning', ifEmpty: 'failed' },
  info: { icon: 'spark', feedback: 'light', ifEmpty: 'done' },
};

const DURATION_MS = 2200;
/** For one that offers something to press, or whose words are to be written down. */
export const LONG_TOAST_MS = TURN_MS;
const MS_A_LETTER = 70;

let lastId = 0;

const follow = createOnce(() => subscribeAccountChange(toastQueue.lookAgain));

/**
 * A short message over everything else. It may be called from anywhere, at any time. What one account is told goes
 * with that account.
 */
export function showToast(message: string | LocaleText, options: ToastOptions = {}): void {
  const { about, action, icon, durationMs, isSo = () => true } = options;
  const type = options.type && Object.hasOwn(TYPES, options.type) ? options.type : 'info';
  const { feedback, ifEmpty, icon: ownIcon } = TYPES[type];
  const text = displayText(message) ?? textsNow(TOAST_TEXTS)[ifEmpty];
  const reader = workspaceCacheBucket();
  follow();
  haptic(feedback);
  lastId += 1;
  toastQueue.add({
    id: lastId,
    message: text,
    type,
    icon: icon === undefined ? ownIcon : icon,
    durationMs: durationMs ?? (action ? LONG_TOAST_MS : readingMs(text)),
    ...(action && { action }),
    about,
    isSo: () => stillSameHand(reader) && isSo(),
  });
}

/** The other name that callers know it by. @public */
export const showTip = showToast;

function readingMs(text: string): number {
  // A sign of Chinese, Japanese or Korean says as much as three letters.
  const letters = text.replace(/[\u2e80-\ud7ff]/g, '...').length;
  return Math.min(Math.max(letters * MS_A_LETTER, DURATION_MS), LONG_TOAST_MS);
}

function displayText(message: string | LocaleText): string | null {
  const raw = typeof message === 'string' ? message : translate(message, activeLocale());
  const text = sanitizeUserFacingText(raw);
  const isRemnant = text.length < 2 && containsTechJargon(raw);
  return text === '' || isRemnant ? null : text;
}
