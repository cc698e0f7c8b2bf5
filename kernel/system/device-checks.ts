/*
 * Gives pages a set of device checks: app state, window orientation, biometric proof, a vibration
 * pattern, a network probe and a store review. The two register functions only hand handlers to
 * the registry, and work is done when a page asks. Handlers answer with a plain object whose ok
 * field tells the outcome, and turn a missing module or a failed call into a reason instead of
 * throwing. No state is kept between requests.
 */
import { AppState, Dimensions } from 'react-native';
import { buildSettings } from '@/kernel/env/build-settings';
import { ACTIVE_CDN_BASE_URL } from '@/kernel/env/resolve-endpoints';
import { getSystemCapText } from '@/kernel/i18n/capability-texts';
import { asNumber, type JsonRecord } from '@/kernel/net/values';
import { hapticCapable, isHapticActive } from '@/kernel/platform/haptics';
import { safeRequire } from '@/kernel/platform/optional-modules';
import { keepVibrating, stopVibration, vibrate } from '@/kernel/platform/vibrate';
import { registerCapability } from './capability-registry';
import type { CapabilityContext } from './capability-types';
import { givenText } from './given-text';
import { isWebAddress } from './outside-address';

const DEFAULT_PATTERN = [0, 100, 80, 100, 80, 250];
const PROBE_TIMEOUT_MS = 3000;
const GOOD_FROM_MS = 150;
const POOR_FROM_MS = 400;

export function registerAppStateCapability(): void {
  registerCapability({
    id: 'system.app.getState',
    tier: 0,
    label: '获取前后台状态',
    handler: () => {
      const appState = AppState.currentState;
      return {
        ok: true,
        appState,
        isActive: appState === 'active',
        isBackground: appState === 'background',
      };
    },
  });
}

export function registerDeviceCheckCapabilities(): void {
  registerCapability({
    id: 'system.screen.getOrientation',
    tier: 0,
    label: '获取屏幕方向',
    handler: () => {
      const { width, height } = Dimensions.get('window');
      // A square window counts as portrait, so the two flags are always opposites. The sizes are
      // those of the window: 390 by 844 gives portrait and an aspectRatio of 0.46.
      const isPortrait = height >= width;
      return {
        ok: true,
        orientation: isPortrait ? 'portrait' : 'landscape',
        isPortrait,
        isLandscape: !isPortrait,
        width,
        height,
        aspectRatio: Math.round((width / height) * 100) / 100,
      };
    },
  });
  registerCapability({
    id: 'system.auth.biometric',
    tier: 3,
    interrupts: true,
    label: '生物识别验证',
    handler: recogniseUser,
  });
  registerCapability({
    id: 'system.haptic.pattern',
    tier: 0,
    label: '自定义节拍振动',
    handler: playPattern,
  });
  registerCapability({ id: 'system.network.ping', tier: 0, label: '网络延迟探测', handler: ping });
  registerCapability({
    id: 'system.app.requestReview',
    tier: 0,
    interrupts: true,
    label: '应用商店评分',
    handler: requestReview,
  });
}

async function recogniseUser({ promptMessage, fallbackLabel }: JsonRecord): Promise<object> {
  try {
    // The checks go from module to hardware to enrolment, so that the page learns the first thing
    // that is lacking, and no prompt opens where it could not succeed.
    const service = safeRequire('expo-local-authentication');
    if (!service) return refuse('biometric_module_unavailable');
    if (!(await service.hasHardwareAsync())) return refuse('no_biometric_hardware');
    if (!(await service.isEnrolledAsync())) return refuse('no_biometrics_enrolled');
    const outcome = await service.authenticateAsync({
      promptMessage: givenText(promptMessage, getSystemCapText('biometricPrompt')),
      fallbackLabel: givenText(fallbackLabel, getSystemCapText('biometricFallback')),
      cancelLabel: getSystemCapText('cancel'),
    });
    // A prompt that fails or is cancelled answers with error and warning, not with the reason
    // field that refuse fills.
    return outcome.success
      ? { ok: true }
      : { ok: false, error: outcome.error, warning: outcome.warning };
  } catch {
    // A throw from the prompt itself lands here too, so this reason doesn't prove that the module
    // is missing.
    return refuse('biometric_module_unavailable');
  }
}

function playPattern(payload: JsonRecord, { registerCleanup }: CapabilityContext): object {
  // Only a missing or null pattern takes the default. An empty list stays empty and is refused by
  // isPattern.
  const pattern = payload.pattern ?? DEFAULT_PATTERN;
  // Checked before the user's switch, so a malformed pattern is refused even while vibration is
  // off.
  if (!isPattern(pattern)) return refuse('vibration_unavailable');
  // The user has switched vibration off. That is not an error for the page, here or for a single vibration.
  if (!isHapticActive() || !hapticCapable()) return { ok: true };
  try {
    if (payload.repeat) {
      // Registered before the vibration starts, because a repeating pattern has no end of its own
      // and must stop with the page's run.
      registerCleanup(stopVibration);
      keepVibrating(pattern);
    } else {
      vibrate(pattern);
    }
    return { ok: true };
  } catch {
    return refuse('vibration_unavailable');
  }
}

/**
 * One part for which asNumber gives null refuses the whole list. The test is against null, not
 * falsiness, since 0 is a valid part: the default pattern begins with it.
 */
function isPattern(value: unknown): value is number[] {
  return (
    Array.isArray(value) &&
    value.length > 0 &&
    value.every((part) => asNumber(part, { min: 0 }) !== null)
  );
}

async function ping({ host, timeoutMs }: JsonRecord): Promise<object> {
  const address = givenText(host, buildSettings.probeUrl || `${ACTIVE_CDN_BASE_URL}/generate_204`);
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), asNumber(timeoutMs) ?? PROBE_TIMEOUT_MS);
  const startedAt = Date.now();
  // An address that isWebAddress turns down is never fetched and comes out as offline, with an
  // rttMs close to 0.
  const isReached = isWebAddress(address) && (await answers(address, patience.signal));
  // A failed fetch comes back from answers as false, not as a throw, so the timer is cleared after
  // it as well.
  clearTimeout(timer);
  const rttMs = Date.now() - startedAt;
  return isReached
    ? { ok: true, rttMs, quality: qualityOf(rttMs) }
    : { ok: false, reason: 'ping_timeout_or_unreachable', rttMs, quality: 'offline' };
}

/** Whether the address answers at all. The answer itself doesn't matter, and a browser may not let us read it. */
async function answers(address: string, signal: AbortSignal): Promise<boolean> {
  try {
    // fetch rejects on network failure or abort, not on an HTTP status, so a 404 or 500 still
    // counts as reached.
    await fetch(address, { method: 'HEAD', mode: 'no-cors', credentials: 'omit', signal });
    return true;
  } catch {
    return false;
  }
}

/**
 * Each limit belongs to the slower class: 149 is excellent, 150 and 399 are good, 400 is poor.
 */
export function qualityOf(rttMs: number): 'excellent' | 'good' | 'poor' {
  if (rttMs < GOOD_FROM_MS) return 'excellent';
  return rttMs < POOR_FROM_MS ? 'good' : 'poor';
}

async function requestReview(): Promise<object> {
  try {
    const store = safeRequire('expo-store-review');
    // Without the module the optional chain yields undefined, which is refused just like a store
    // that is not available.
    if (!(await store?.isAvailableAsync())) return refuse('store_review_unavailable');
    await store?.requestReview();
    // Says that the request was handed over. The platform decides whether a dialog appears, and
    // doesn't tell.
    return { ok: true };
  } catch {
    return refuse('store_review_module_not_installed');
  }
}

function refuse(reason: string) {
  return { ok: false, reason };
}
