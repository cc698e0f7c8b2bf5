import { activeLocale } from '@/kernel/i18n/active-locale';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import { APP_LAUNCH_TEXTS } from '@/kernel/i18n/english/app-launch';
import { textsIn } from '@/kernel/i18n/texts';

export type AppLaunchMeta = TextsOf<typeof APP_LAUNCH_TEXTS>;

/** What is said of an app that was generated without a title, a subtitle or labels of its own. */
export function resolveAppLaunchMeta(locale?: string | null): AppLaunchMeta {
  return textsIn(locale ?? activeLocale(), APP_LAUNCH_TEXTS);
}
