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

/** The user and the app for which a request runs, and the way back to the page. */
export interface CapabilityContext {
  /**
   * The app whose data the request may use. Ids in the payload must not be used for that, since the page can write
   * anything there.
   */
  appId?: string;
  userId: string;
  tenantId: string;
  /** The page was made by Orvanta itself, so the user needn't be asked for consent. */
  isOwnPage?: boolean;
  /** Does nothing once the page is gone. */
  injectScript(script: string): void;
  /** Lets the page use the microphone or camera through the browser's own functions as well. */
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
  /** For a capability whose request names the permission. Its handler asks the user for that permission itself. */
  permissionOf?: (payload: JsonRecord) => string;
  /** What it uses that needs the user's consent, although the phone has no permission for it. */
  uses?: 'clipboard' | 'credits';
  /** Like `uses`, for a capability where this depends on the request. */
  usesOf?: (payload: JsonRecord) => SystemCapability['uses'];
  /**
   * Only for the app in front, because it plays sound, say, or leads to another screen. Capabilities that need the
   * user's consent are always limited like this.
   */
  needsFront?: boolean;
  /**
   * Lies over the page, or leads out of it. Limited like `needsFront`, and a page can't do it without end unless it is
   * touched in between. Refused while a sheet stands over the page; with "inTurn" it comes by itself after that sheet.
   */
  interrupts?: true | 'inTurn';
  streaming?: boolean;
  handler: CapabilityHandler;
}

export interface CapabilityRequest {
  type: string;
  requestId: string;
  payload?: unknown;
}

/** An action of a running micro-app that the assistant may call. */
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
