import { asText } from '@/kernel/net/values';
import type { RunLaunch } from './launch/launch-run';

const NAME_MAX = 64;
const SUMMARY_MAX = 160;

/** What the catalog calls the app of the run, when that fits into a header. */
export function catalogName(launch: RunLaunch | null): string | null {
  return asText(launch?.catalog?.title, { max: NAME_MAX });
}

/** A line about it. */
export function catalogSummary(launch: RunLaunch | null): string | null {
  const { subtitle, kindLabel, domainLabel } = launch?.catalog ?? {};
  const texts = [subtitle, kindLabel, domainLabel].map((text) =>
    asText(text, { max: SUMMARY_MAX }),
  );
  return texts.find((text) => text !== null) ?? null;
}
