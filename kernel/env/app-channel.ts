import { createCell, type Source } from '@/kernel/signals/cell';
import type { AppChannel } from '@/kernel/signals/pref-types';
import { buildSettings } from './build-settings';

const DEV_FLAVORS = new Set(['dev', 'development']);

const override = createCell<AppChannel | null>(null);

/** What the user has chosen; null while the build decides. */
export const channelOverride: Source<AppChannel | null> = override;

/** The user's choice for this run of the app, else what the build was made for. */
export function getAppChannel(): AppChannel {
  return override.get() ?? (isReleaseBuild() ? 'prod' : 'dev');
}

export function isDevChannel(): boolean {
  return getAppChannel() === 'dev';
}

export function isReleaseBuild(): boolean {
  return !DEV_FLAVORS.has(buildSettings.flavor);
}

export function setChannelOverride(channel: AppChannel | null): void {
  override.set(channel);
}
