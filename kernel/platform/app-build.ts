import Constants from 'expo-constants';
import { asNumber, asText } from '@/kernel/net/values';

const LONGEST = 32;

/** As in "1.0.0"; null in a build that does not know its own. */
export function appVersion(): string | null {
  return readBuildFact(Constants.expoConfig?.version);
}

/** Counts up with each build for the phone. A browser has none. */
export function appBuildNumber(): string | null {
  return readBuildFact(Constants.expoConfig?.android?.versionCode);
}

/** As in "v1.0.0 (12)". */
export function appBuildLine(): string | null {
  return buildLineOf(appVersion(), appBuildNumber());
}

function buildLineOf(version: string | null, number: string | null): string | null {
  if (version === null) return null;
  return number === null ? `v${version}` : `v${version} (${number})`;
}

/** Whoever makes a build may write a number or a text. */
function readBuildFact(value: unknown): string | null {
  return asText(asNumber(value)?.toString() ?? value, { max: LONGEST });
}
