import { fetchBootstrap, type MobileBootstrap } from '@/kernel/bff/bootstrap';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { isShameCopy } from '@/kernel/i18n/display-copy';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { textsIn } from '@/kernel/i18n/texts';

// Whether the platform stands behind the assistant. The two values are names by which it is told, not for people.

const ASSISTANT_STATUS_CONNECTED = '已连接';
const ASSISTANT_STATUS_SHOWCASE = '精选演示';

type AssistantStatus = typeof ASSISTANT_STATUS_CONNECTED | typeof ASSISTANT_STATUS_SHOWCASE;
type StatusInput = MobileBootstrap | { connected?: unknown } | boolean | null | undefined;

export function overlayAssistantStatus(input: StatusInput): AssistantStatus {
  return isAssistantConnected(input) ? ASSISTANT_STATUS_CONNECTED : ASSISTANT_STATUS_SHOWCASE;
}

export function isAssistantConnected(input: StatusInput): boolean {
  if (typeof input !== 'object' || input === null) return input === true;
  if ('connected' in input) return input.connected === true;
  return 'apiVersion' in input && isSound(input);
}

/** For a status that was kept or came from a host. @public */
export function readAssistantStatus(value: unknown): AssistantStatus {
  const told = typeof value === 'string' ? value.trim() : '';
  return overlayAssistantStatus(told === ASSISTANT_STATUS_CONNECTED);
}

export function assistantStatusLabel(connected: boolean, locale: string = activeLocale()): string {
  return textsIn(locale, ASSISTANT_TEXTS).status[connected ? 'connected' : 'showcase'];
}

/** For hosts that show the status. @public */
export function overlayAssistantStatusLabel(input: StatusInput, locale?: string): string {
  return assistantStatusLabel(isAssistantConnected(input), locale);
}

/** For hosts that show the status. @public */
export async function fetchAssistantStatus(): Promise<AssistantStatus> {
  return overlayAssistantStatus(await fetchBootstrap());
}

/** For hosts that ask again while they are open. @public */
export async function fetchAssistantStatusLive(): Promise<{ connected: boolean }> {
  return { connected: isAssistantConnected(await fetchBootstrap()) };
}

/** A server in trouble says so in one of these. */
function isSound(record: MobileBootstrap): boolean {
  const { apiVersion, maintenanceMessageKey, configRevision, serverTime, session } = record;
  const told = [
    maintenanceMessageKey,
    configRevision,
    serverTime,
    session.displayName,
    record.minimumClientVersion,
  ];
  return apiVersion === 'mobile.v1' && !told.some(isShameCopy);
}
