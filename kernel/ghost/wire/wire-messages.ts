import type {
  GhostActed,
  GhostReady,
  GhostRect,
  GhostWireMode,
} from '@/kernel/ghost/run/run-types';
import type { GhostStep, GhostTarget } from '@/kernel/ghost/script/script-types';
import { parseJson } from '@/kernel/net/parse-json';
import { asNumber, asText, isRecord, type JsonRecord } from '@/kernel/net/values';

/** Its kind stands in `t`, as in "ghost.hello"; the other fields are those of the kind. */
export type GhostWireMessage = JsonRecord & { t: string; runId: string };

export interface GhostHello {
  t: 'ghost.hello';
  v: number;
  mode: GhostWireMode;
  caps?: readonly string[];
  record?: true;
}

export type GhostRequest =
  | { t: 'ghost.resolve' | 'ghost.read'; target: GhostTarget }
  | { t: 'ghost.act'; step: GhostStep; digest?: unknown }
  | { t: 'ghost.snapshot' };

/** Carries messages to one page and back. */
export interface GhostWireTransport {
  send(message: GhostWireMessage): void;
  /** Hears all that the page posts, as it comes. */
  subscribe(listener: (raw: unknown) => void): () => void;
}

const NAME_MAX = 80;

/** Null for what is not the ghost's. */
export function parseWire(raw: unknown): GhostWireMessage | null {
  // Pages post much else, and some of it is long.
  if (typeof raw === 'string' && !raw.includes('"ghost.')) return null;
  const message = typeof raw === 'string' ? parseJson(raw) : raw;
  if (!isRecord(message)) return null;
  const { t, runId } = message;
  if (typeof t !== 'string' || !t.startsWith('ghost.') || typeof runId !== 'string') return null;
  return { ...message, t, runId };
}

export function readReady({ gtCount, rv, caps, slots }: GhostWireMessage): GhostReady {
  return { gtCount: asNumber(gtCount) ?? undefined, rv, caps: texts(caps), slots: texts(slots) };
}

export function readRect({ rect }: GhostWireMessage): GhostRect | null {
  if (!isRecord(rect)) return null;
  const [x, y, w, h] = [rect.x, rect.y, rect.w, rect.h].map((value) => asNumber(value));
  if (x == null || y == null || w == null || h == null) return null;
  const slot = asText(rect.slot);
  const name = asText(rect.name, { max: NAME_MAX, cut: true });
  return { x, y, w, h, ...(slot !== null && { slot }), ...(name !== null && { name }) };
}

export function readActed({ ok, code, skipped }: GhostWireMessage): GhostActed {
  return { ok: ok === true, code: asText(code) ?? undefined, skipped: skipped === true };
}

function texts(value: unknown): string[] {
  return Array.isArray(value) ? value.filter((one) => typeof one === 'string') : [];
}
