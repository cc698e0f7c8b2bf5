/*
 * Works out the addresses, run hosts, timeout and channel in force at the moment of asking. For
 * the API base an emulator's fixed address comes first, then the server's dynamic endpoint, then
 * the build setting, then a default. Nothing is cached here, so a changed endpoint or channel
 * shows at the next call. The pay address falls back to the API base, which is therefore picked
 * first.
 */
import { IS_HARMONY } from '@/kernel/platform/flags';
import { isRealDevice } from '@/kernel/platform/real-device';
import type { AppChannel } from '@/kernel/signals/pref-types';
import { getAppChannel, isDevChannel } from './app-channel';
import { buildSettings, PRODUCT_DOMAIN, RETIRED_DOMAIN } from './build-settings';
import { getDynamicEndpoint } from './dynamic-endpoint';
import { EMULATOR_API_BASE_URL, isLocalLookingUrl } from './loopback';
import {
  ACTIVE_CDN_BASE_URL,
  DEFAULT_ALLOWED_HOSTS,
  DEFAULT_API_BASE_URL,
  DEFAULT_FALLBACK_API_BASE_URL,
  DEFAULT_ROOT_DOMAIN,
  DEFAULT_RUN_BASE_URL,
} from './resolve-endpoints';

export interface AppEnv {
  apiBaseUrl: string;
  fallbackApiBaseUrl?: string;
  cdnBaseUrl: string;
  runBaseUrl: string;
  payGatewayUrl: string;
  payTenant: string;
  privacyUrl: string;
  termsUrl: string;
  supportUrl: string;
  webBaseUrl: string;
  allowedRunHosts: string[];
  /**
   * Above zero in what getAppEnv returns: text that is no number parses to NaN, which fails the
   * comparison and gives the default.
   */
  timeoutMs: number;
  channel: AppChannel;
}

const DEFAULT_TIMEOUT_MS = 15_000;
const RETIRED_RUN_ORIGIN = new RegExp(`https?://run\\.${RETIRED_DOMAIN.replace('.', '\\.')}`, 'g');

/** Where everything is, as of now: ask again rather than keep it. */
export function getAppEnv(): AppEnv {
  const dynamic = getDynamicEndpoint();
  const apiBaseUrl = pickApiBase(dynamic.apiBaseUrl);
  const site = `https://${dynamic.rootDomain ?? DEFAULT_ROOT_DOMAIN}`;
  const timeoutMs = Number.parseInt(buildSettings.timeoutMs, 10);
  // An empty build setting falls through to the next source, as `||` skips empty strings.
  return {
    apiBaseUrl,
    fallbackApiBaseUrl: DEFAULT_FALLBACK_API_BASE_URL,
    cdnBaseUrl: buildSettings.cdnBaseUrl || ACTIVE_CDN_BASE_URL,
    runBaseUrl: pickRunBase(),
    payGatewayUrl: forThisDevice(buildSettings.payBaseUrl, apiBaseUrl),
    payTenant: dynamic.payTenant || buildSettings.payTenant || 'orvanta',
    privacyUrl: buildSettings.privacyUrl || `${site}/privacy.html`,
    termsUrl: buildSettings.termsUrl || `${site}/terms.html`,
    supportUrl: buildSettings.supportUrl || `${site}/support.html`,
    webBaseUrl: buildSettings.webBaseUrl || site,
    allowedRunHosts: listRunHosts(),
    timeoutMs: timeoutMs > 0 ? timeoutMs : DEFAULT_TIMEOUT_MS,
    channel: getAppChannel(),
  };
}

export function isFastAuditOrbit(): boolean {
  // An audit build is on the "prod" channel by itself, so this turns false only when the user
  // chooses "dev".
  return !isDevChannel() && buildSettings.flavor === 'audit';
}

function isEmulator(): boolean {
  return !IS_HARMONY && !isRealDevice();
}

/**
 * A local address that slipped into the server's configuration is of no use to a phone. One that the build
 * itself is set to stays: the default comes from that same setting.
 */
function pickApiBase(dynamic: string | null): string {
  if (isEmulator()) return EMULATOR_API_BASE_URL;
  // Only a null endpoint gives way to the build setting; an empty or local-looking candidate ends
  // at the default.
  const candidate = dynamic ?? buildSettings.apiBaseUrl;
  return candidate && !isLocalLookingUrl(candidate) ? candidate : DEFAULT_API_BASE_URL;
}

function pickRunBase(): string {
  const base = forThisDevice(buildSettings.runBaseUrl, DEFAULT_RUN_BASE_URL);
  return base.replace(RETIRED_RUN_ORIGIN, `https://run.${PRODUCT_DOMAIN}`);
}

/** An address on the developer's machine is used only by emulators. */
function forThisDevice(setting: string, otherwise: string): string {
  return setting && (isEmulator() || !isLocalLookingUrl(setting)) ? setting : otherwise;
}

function listRunHosts(): string[] {
  const allowed = buildSettings.allowedRunHosts.split(',').map((host) => host.trim().toLowerCase());
  // The set keeps the first of equal hosts, so the build's own come before the defaults.
  return [...new Set([...allowed.filter(Boolean), ...DEFAULT_ALLOWED_HOSTS])];
}
