import { type CreationKind, isJobInFlight } from '@/kernel/bff/creation/creation-job';
import type { CreateJob } from './create-job';

export interface CreateOptions {
  modelId?: string;
  aspectRatio?: string;
  styleId?: string;
}

/** What a job was asked for with. */
export interface CreateDemand extends CreateOptions {
  kind: CreationKind;
  /** In the user's own words, and as they were put for the server. */
  wordings: readonly string[];
}

/**
 * A job that is already at work on the very same wish. Of jobs that were not started in this run the options are not
 * known: they only answer a wish without any.
 */
export function findSameDemand(
  rows: readonly CreateJob[],
  demand: CreateDemand,
  optionsOf: (id: string) => CreateOptions | undefined,
): CreateJob | undefined {
  return rows.find(
    (row) =>
      isJobInFlight(row) &&
      row.kind === demand.kind &&
      demand.wordings.includes(row.prompt?.trim() ?? '') &&
      hasSameOptions(optionsOf(row.id) ?? {}, demand),
  );
}

function hasSameOptions(one: CreateOptions, other: CreateOptions): boolean {
  return (['modelId', 'aspectRatio', 'styleId'] as const).every(
    (option) => (one[option]?.trim() || '') === (other[option]?.trim() || ''),
  );
}
