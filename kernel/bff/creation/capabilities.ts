/*
 * Asks the platform which kinds of work it offers and turns the answer into lanes, each with its
 * models, ratios and styles. A broken optional field is dropped or replaced, a row without a
 * usable id is left out, and an answer without any lane becomes null. A lane is then picked by
 * kind from the fetched list.
 */
import { ask } from '@/kernel/net/ask';
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import { listOf, numberOf, textOf, withoutNone } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';

interface Choice {
  id: string;
  label: string;
}

interface CreationModel {
  id: string;
  name: string;
  badge?: string;
  costCredits: number;
}

interface CreationStyle extends Choice {
  promptAddon?: string;
}

/** What a job of one kind may be asked for with. */
export interface CreationLane {
  /** The kind, in the platform's words. */
  id: string;
  name: string;
  models: CreationModel[];
  aspectRatios: Choice[];
  styles: CreationStyle[];
}

export const CREATION_CAPABILITIES_PATH = '/api/v1/creation/capabilities';

/** Null when nothing is offered, or nobody could tell. */
export function fetchCreationCapabilities(): Promise<CreationLane[] | null> {
  return ask(CREATION_CAPABILITIES_PATH, (body) => {
    // When two rows share an id, the first one counts.
    const lanes = listOf(parseMobileEnvelope(body), 'categories', readLane, { unique: 'id' });
    return lanes?.length ? lanes : null;
  }).then(valueOr(null));
}

export function pickCreationLane(
  lanes: readonly CreationLane[] | null,
  kind: string,
): CreationLane | null {
  return lanes?.find(({ id }) => id === kind) ?? null;
}

function readLane(row: unknown): CreationLane | null {
  const id = textOf(row, 'id', { max: 32 });
  if (!id) return null;
  // Ratios and styles share one reader but differ in the longest id: 16 characters here, 32 for
  // styles.
  const readRatio = (one: unknown) => readChoice(one, 16);
  return {
    id,
    name: textOf(row, 'name', { max: 32 }) ?? id,
    models: listOf(row, 'models', readModel) ?? [],
    aspectRatios: listOf(row, ['aspect_ratios', 'aspectRatios'], readRatio) ?? [],
    styles: listOf(row, 'styles', readStyle) ?? [],
  };
}

function readModel(row: unknown): CreationModel | null {
  const id = textOf(row, 'id', { max: 64 });
  if (!id) return null;
  // A name of 49 characters is too long and gives way to the id. A missing or negative cost
  // becomes 0.
  return withoutNone({
    id,
    name: textOf(row, 'name', { max: 48 }) ?? id,
    badge: textOf(row, 'badge', { max: 16 }),
    costCredits: numberOf(row, ['cost_credits', 'costCredits'], { min: 0 }) ?? 0,
  });
}

function readStyle(row: unknown): CreationStyle | null {
  const choice = readChoice(row, 32);
  const promptAddon = textOf(row, ['prompt_addon', 'promptAddon'], { max: 160 });
  // Without a usable id there is no choice, and the style is dropped whatever its addon says.
  return choice && withoutNone({ ...choice, promptAddon });
}

/** The longest id is what a job takes. */
function readChoice(row: unknown, longestId: number): Choice | null {
  const id = textOf(row, 'id', { max: longestId });
  return id ? { id, label: textOf(row, 'label', { max: 24 }) ?? id } : null;
}
