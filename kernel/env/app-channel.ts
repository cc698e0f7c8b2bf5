import type { AppChannel } from '@/kernel/signals/pref-types';
import { buildSettings } from './build-settings';

const DEV_FLAVORS = new Set(['dev', 'development']);

let override: AppChannel | null = null;

/** The user's choice for this run of the app, else what the build was made for. */
export function getAppChannel(): AppChannel {
  return override ?? (isReleaseBuild() ? 'prod' : 'dev');
}

export function isDevChannel(): boolean {
  return getAppChannel() === 'dev';
}

export function isReleaseBuild(): boolean {
  return !DEV_FLAVORS.has(buildSettings.flavor);
}

export function setChannelOverride(channel: AppChannel | null): void {
  override = channel;
}

export function readChannelOverride(): AppChannel | null {
  return override;
}
