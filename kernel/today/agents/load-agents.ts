/*
 * Finds the agents to list, trying up to three sources in turn. The capabilities come first, and
 * their answer is final for an account or when it has content. For a guest without any, the
 * recommendations are tried and then the featured catalog apps. Every source is cut to the same
 * number of rows with distinct ids.
 */
import { listCatalogApps } from '@/kernel/apps/catalog/catalog';
import { fetchCapabilities } from '@/kernel/bff/capabilities/capabilities';
import {
  getCachedSectionRecommendations,
  getSectionRecommendations,
} from '@/kernel/bff/recommendations/recommendations';
import { listOf } from '@/kernel/net/fields';
import { isSignedIn } from '@/kernel/session/session-settle';
import {
  hasSurfaceContent,
  type Probe,
  probeData,
  settledProbe,
  unreachedProbe,
} from '@/kernel/today/surface/surface-kind';
import { agentFromEnvelope, agentFromItem, type TodayAgentRow } from './agent-row';

type Agents = readonly TodayAgentRow[];

const MOST_AGENTS = 6;
const SECTION = 'assistant_agents';

/** Whoever is signed in sees their own agents or none; a guest sees what there is to try. */
export async function loadLiveAgents(): Promise<Probe<Agents>> {
  const registry = await agentsFromCapabilities();
  // The session is asked after the fetch, so a sign-in that happened meanwhile counts.
  if (isSignedIn() || hasSurfaceContent(probeData(registry))) return registry;
  const recommended = await agentsFromRecommendations();
  const agents = recommended.length > 0 ? recommended : await agentsFromCatalog();
  // With nothing to offer, the first answer is returned, which keeps "unreached" apart from
  // "settled but empty".
  return agents.length > 0 ? settledProbe(agents) : registry;
}

export async function agentsFromCapabilities(): Promise<Probe<Agents>> {
  const page = await fetchCapabilities({ limit: MOST_AGENTS });
  // No page means that the read failed; a page without items is settled.
  if (!page) return unreachedProbe;
  const envelopes = page.items.map(({ envelope }) => envelope);
  const rules = { max: MOST_AGENTS, unique: 'id' } as const;
  return settledProbe(listOf(envelopes, [], agentFromEnvelope, rules) ?? []);
}

export async function agentsFromRecommendations(): Promise<Agents> {
  // An empty cached list counts as unknown and is asked for again.
  const known = getCachedSectionRecommendations(SECTION);
  const items = known?.length
    ? known
    : await getSectionRecommendations(SECTION, { limit: MOST_AGENTS });
  return agentsIn(items);
}

async function agentsFromCatalog(): Promise<Agents> {
  return agentsIn(await listCatalogApps('featured'));
}

function agentsIn(items: readonly object[]): Agents {
  return listOf(items, [], agentFromItem, { max: MOST_AGENTS, unique: 'id' }) ?? [];
}
