import { optionalDisplayCopy } from '@/kernel/i18n/display-copy';
import { createBffHttp } from '@/kernel/net/bff';
import { isDeniedClaim, isRecord } from '@/kernel/net/envelope';
import { type BootstrapParams, parseBootstrapParams } from './bootstrap-params';

export const BOOTSTRAP_PATH = '/api/v1/mobile/bootstrap';

const CLIENT_VERSION = '1.0.0';
const API_VERSION = 'mobile.v1';
const LONGEST_NAME = 128;

export interface BootstrapSession {
  state: 'authenticated' | 'anonymous';
  displayName?: string;
}

export type BootstrapFeatures = ReturnType<typeof readFeatures>;

export interface MobileBootstrap {
  apiVersion: string;
  minimumClientVersion: string;
  recommendedClientVersion: string;
  maintenance: boolean;
  maintenanceMessageKey: string | null;
  configRevision: string;
  serverTime: string;
  session: BootstrapSession;
  features: BootstrapFeatures;
  params: BootstrapParams;
}

/** One request a call. Null means no live configuration: the caller keeps its built-in defaults. */
export async function fetchBootstrap(): Promise<MobileBootstrap | null> {
  const path = `${BOOTSTRAP_PATH}?client_version=${CLIENT_VERSION}`;
  const result = await createBffHttp().get(path);
  return result.ok ? parseBootstrap(result.data) : null;
}

function parseBootstrap(answer: unknown): MobileBootstrap | null {
  const payload = unwrap(answer);
  if (!isRecord(payload)) return null;
  const minimumClientVersion = requiredText(payload, 'minimum_client_version');
  const recommendedClientVersion = requiredText(payload, 'recommended_client_version');
  const configRevision = requiredText(payload, 'config_revision');
  const serverTime = requiredText(payload, 'server_time');
  const { maintenance } = payload;
  if (!minimumClientVersion || !recommendedClientVersion || !configRevision || !serverTime) {
    return null;
  }
  if (typeof maintenance !== 'boolean') return null;
  const messageKey = field(payload, 'maintenance_message_key');
  return {
    apiVersion: API_VERSION,
    minimumClientVersion,
    recommendedClientVersion,
    maintenance,
    maintenanceMessageKey: typeof messageKey === 'string' ? messageKey : null,
    configRevision,
    serverTime,
    session: readSession(payload.session),
    features: readFeatures(isRecord(payload.features) ? payload.features : {}),
    params: parseBootstrapParams(payload.params),
  };
}

/** Stricter than the common envelope: a record without `data` counts only when it is a bootstrap itself. */
function unwrap(answer: unknown): unknown {
  if (!isRecord(answer) || answer.success === false) return null;
  if (!('data' in answer)) {
    const isBare = 'minimum_client_version' in answer || 'minimumClientVersion' in answer;
    return isBare && answer.ok !== false ? answer : null;
  }
  if (isDeniedClaim(answer)) return null;
  const { data } = answer;
  return isRecord(data) && (data.ok === false || data.success === false) ? null : data;
}

/** The snake_case name wins wherever it is present, whatever it holds. */
function field(record: Record<string, unknown>, name: string): unknown {
  if (name in record) return record[name];
  return record[name.replace(/_([a-z])/g, (_, letter: string) => letter.toUpperCase())];
}

function requiredText(payload: Record<string, unknown>, name: string): string | null {
  const value = field(payload, name);
  return typeof value === 'string' ? value : null;
}

function readSession(session: unknown): BootstrapSession {
  if (!isRecord(session)) return { state: 'anonymous' };
  const displayName = optionalDisplayCopy(field(session, 'display_name'), LONGEST_NAME);
  return {
    state: session.state === 'authenticated' ? 'authenticated' : 'anonymous',
    ...(displayName && { displayName }),
  };
}

function readFeatures(received: Record<string, unknown>) {
  const isOn = (name: string) => received[name] === true;
  return {
    createLab: isOn('createLab'),
    discoverShake: isOn('discoverShake'),
    payments: isOn('iap') || isOn('payments'),
    appStore: isOn('appStore'),
    earn: isOn('earn'),
    notificationsInbox: isOn('notificationsInbox'),
    creationService: isOn('creationService'),
    aiChatLlm: isOn('aiChatLlm'),
    aiChatIm: isOn('aiChatIm'),
    imInbox: isOn('imInbox'),
  };
}
