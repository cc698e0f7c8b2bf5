/** What micro-apps may ask, for whoever runs them or adds to it. @public */

import { createOnce } from '@/kernel/signals/single-flight';
import {
  registerAiMediaCapabilities,
  registerMicroAppGenerationCapability,
} from './ai-media-capabilities';
import { registerAiWritingCapabilities } from './ai-writing-capabilities';
import { registerAlarmCapabilities } from './alarms/alarm-capabilities';
import { registerApiRequestCapability } from './api-request-capability';
import { registerAppActionCapabilities } from './app-action-capabilities';
import { registerAppInfoCapability, registerScreenInfoCapability } from './app-facts';
import { registerAppStorageCapabilities } from './app-storage-capabilities';
import { registerAssistantCapabilities } from './assistant-capabilities';
import { registerAudioCapabilities } from './audio-capabilities';
import { registerBackKeyCapability } from './back-key-capability';
import { registerListingCapabilities } from './capability-listing';
import * as registry from './capability-registry';
import type { SystemCapability } from './capability-types';
import { registerClipboardAndShareCapabilities } from './clipboard-and-share';
import { registerCloudNoteCapabilities } from './cloud-note-capabilities';
import { registerContactCapabilities, registerMapCapability } from './contact-actions';
import { registerAppStateCapability, registerDeviceCheckCapabilities } from './device-checks';
import { registerDeviceInfoCapability, registerLocaleCapability } from './device-facts';
import { registerDialogCapabilities } from './dialog-capabilities';
import * as dispatch from './dispatch-capability';
import { registerEventStreamCapabilities } from './event-streams';
import { registerFileCapabilities } from './file-capabilities';
import { registerHapticCapabilities } from './haptic-capabilities';
import { registerBrowserCapability, registerLinkCapabilities } from './link-capabilities';
import { registerLocationCapability } from './location-capability';
import { registerMediaPickerCapabilities } from './media-picker-capabilities';
import { registerNetworkCapabilities } from './network-capabilities';
import { registerPermissionCapabilities } from './permission-capabilities';
import { registerSaveImageCapability } from './save-image-capability';
import { registerScreenControlCapabilities } from './screen-controls';
import { registerSecureStoreCapabilities } from './secure-store-capabilities';
import { registerSensorCapabilities } from './sensor-capabilities';
import { registerSpeechCapabilities } from './speech-capabilities';
import { registerStatusBarCapability } from './status-bar-capability';
import { registerTorchAndBatteryCapabilities } from './torch-and-battery';

// What the app's other parts use of the capabilities that micro-apps have.

export { initLedger } from './alarms/alarm-ledger';
export { cancelAlarm, listAlarms, markAlarmDone, scheduleAlarm } from './alarms/alarm-scheduler';
export { initNotificationHandlers } from './alarms/notification-handlers';
export {
  cleanupAppCapabilities,
  listAppTools,
  registerAppCleanup,
  registerAppTool,
  unregisterAppTools,
} from './capability-registry';
export {
  isCapabilityRequest,
  isCapabilityRequest as isSystemCapability,
} from './capability-request';
export { checkPermission, ensurePermissions, requestPermission } from './permissions';
export { isSpeaking, speakText, stopSpeaking } from './speech';

/** In the order in which pages are told of them. */
const registerAll = createOnce(() => {
  // Runs at the first call of one of the functions below, not on import. The functions exported
  // straight from the registry further up, such as listAppTools, don't set it off. A new group
  // goes where pages should read of it, since moving a line changes the order they see.
  registerListingCapabilities();
  registerMediaPickerCapabilities();
  registerSensorCapabilities();
  registerLocationCapability();
  registerAlarmCapabilities();
  registerSpeechCapabilities();
  registerPermissionCapabilities();
  registerClipboardAndShareCapabilities();
  registerBrowserCapability();
  // Shares a module with the locale capability, yet has a function of its own so that each can
  // keep its place in the order. App state and the other device checks are split for the same
  // reason.
  registerDeviceInfoCapability();
  // Not all of the vibration ids: system.haptic.pattern comes later, with the device checks.
  registerHapticCapabilities();
  registerLinkCapabilities();
  registerLocaleCapability();
  registerStatusBarCapability();
  registerNetworkCapabilities();
  registerAudioCapabilities();
  registerTorchAndBatteryCapabilities();
  registerScreenControlCapabilities();
  registerContactCapabilities();
  registerScreenInfoCapability();
  registerMapCapability();
  registerAppInfoCapability();
  registerFileCapabilities();
  registerSecureStoreCapabilities();
  registerAppStorageCapabilities();
  registerAppActionCapabilities();
  registerCloudNoteCapabilities();
  registerApiRequestCapability();
  // The text prompt is registered although it always refuses, so a page that asks for it gets a
  // clear reason and a text instead of unknown_capability.
  registerDialogCapabilities();
  registerAppStateCapability();
  registerBackKeyCapability();
  registerSaveImageCapability();
  registerDeviceCheckCapabilities();
  registerAssistantCapabilities();
  registerAiMediaCapabilities();
  registerAiWritingCapabilities();
  registerMicroAppGenerationCapability();
  // Only makes subscribing possible. No listener is started on the device until a page subscribes.
  registerEventStreamCapabilities();
});

/**
 * For capabilities that come from outside this folder. The modules registered above import the
 * registry directly: going through here would call registerAll while it is still running.
 */
export function registerCapability(capability: SystemCapability): void {
  // Comes first, so that the built-in capabilities are in the registry before the added one,
  // whoever calls first.
  registerAll();
  registry.registerCapability(capability);
}

/**
 * The id is passed on as given. A page's short form, 'ai.x' for 'system.ai.x', is completed by the
 * dispatcher before its own lookup, not here.
 */
export function getCapability(id: string): SystemCapability | undefined {
  registerAll();
  return registry.getCapability(id);
}

export function listCapabilities(): SystemCapability[] {
  // Without this, a list asked for before the first request would lack the built-in capabilities.
  registerAll();
  return registry.listCapabilities();
}

/** Answers a request that a page has posted. Nobody has to wait for it. */
export function dispatchCapability(
  ...request: Parameters<typeof dispatch.dispatchCapability>
): Promise<void> {
  // The dispatcher looks in the registry alone, so a first request that came before registration
  // would be refused as unknown_capability.
  registerAll();
  // The promise carries no result. The outcome, a refusal included, goes into the page as a
  // script, and only when the request has a requestId. The arguments take their types from the
  // dispatcher, so a change to its parameters reaches the callers here.
  return dispatch.dispatchCapability(...request);
}

/**
 * The same function under a second name, so a change to dispatchCapability holds for the users of
 * both.
 */
export const handleSystemCapability = dispatchCapability;
