import type { JsonRecord } from '@/kernel/net/values';
import type { CaptureKind, PageViewHandle } from '@/kernel/ui/page-view/page-view-types';
import type { PermissionKind } from './permissions';

/** 0 and 1 run at once; from 2 on the device's permissions are asked for first. */
export type CapabilityTier = 0 | 1 | 2 | 3;

/** What each app that others have made asks the user for, once. */
export type ConsentKind =
  'microphone' | 'camera' | 'location' | 'notifications' | 'clipboard' | 'credits';

/**
 * What a page is answered, sent as JSON: as a rule `{ok: true, …}` or `{ok: false, reason}`. Alarms answer a bare list
 * or a bare flag.
 */
export type CapabilityResult = unknown;

/** For whom a request runs, and the way back into his page. */
export interface CapabilityContext {
  /** Always this one tells whose data it is, never a name in the payload. */
  appId?: string;
  userId: string;
  tenantId: string;
  /** The app around it has made the page: nobody has to be asked about it. */
  isOwnPage?: boolean;
  /** Does nothing once the page is gone. */
  injectScript(script: string): void;
  /** Lets the page listen or look by the browser's own means too. */
  allowCapture(kind: CaptureKind): void;
  /** Runs when the page is left. */
  registerCleanup(cleanup: Cleanup): void;
}

export type Cleanup = () => unknown;

/** The payload is an empty record where the page sent none. What it throws becomes the reason of the refusal. */
type CapabilityHandler = (
  payload: JsonRecord,
  context: CapabilityContext,
) => Promise<CapabilityResult> | CapabilityResult;

export interface SystemCapability {
  id: string;
  tier: CapabilityTier;
  label: string;
  labelEn?: string;
  permissions?: readonly PermissionKind[];
  /** The same where the request says which: it asks for them itself. */
  permissionOf?: (payload: JsonRecord) => string;
  /** What it takes of the user's that no permission of the device stands for. */
  uses?: 'clipboard' | 'credits';
  /** The same where it depends on the request. */
  usesOf?: (payload: JsonRecord) => SystemCapability['uses'];
  /** It opens something, speaks or leads elsewhere: only the app in front may. So it is for all that asks its user. */
  needsFront?: boolean;
  streaming?: boolean;
  handler: CapabilityHandler;
}

export interface CapabilityRequest {
  type: string;
  requestId: string;
  payload?: unknown;
}

/** What a running micro-app lets the assistant do with it. */
export interface AppTool {
  appId: string;
  name: string;
  description: string;
  parameters?: object;
  registeredAt: number;
}

/** The mounted page; empty once its view is gone. */
export interface PageRef {
  readonly current: PageViewHandle | null;
}
