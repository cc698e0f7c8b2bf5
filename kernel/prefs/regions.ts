import { asText } from '@/kernel/net/values';
import { firstDeviceLocale } from '@/kernel/platform/device-locale';

export const DEFAULT_REGION = 'HK';

/** The labels stand in the settings' texts, by these ids. */
export const REGION_GROUPS = [
  { id: 'eastAsia', regions: options('CN', 'HK', 'MO', 'TW', 'JP', 'KR') },
  { id: 'southeastAsia', regions: options('SG', 'MY', 'TH', 'VN', 'ID', 'PH') },
  { id: 'southAsia', regions: options('IN') },
  { id: 'northAmerica', regions: options('US', 'CA', 'MX') },
  { id: 'southAmerica', regions: options('BR', 'AR') },
  { id: 'europe', regions: options('GB', 'DE', 'FR', 'IT', 'ES', 'NL') },
  { id: 'middleEast', regions: options('AE', 'SA') },
  { id: 'oceania', regions: options('AU', 'NZ') },
  { id: 'africa', regions: options('ZA', 'NG') },
] as const;

type RegionId = (typeof REGION_GROUPS)[number]['regions'][number]['id'];

export interface RegionOption {
  id: RegionId;
  flag: string;
}

export const REGION_OPTIONS: readonly RegionOption[] = REGION_GROUPS.flatMap(
  ({ regions }): readonly RegionOption[] => regions,
);

export function isKnownRegionId(id: string): boolean {
  return findRegionOption(id) !== undefined;
}

export function findRegionOption(id: string): RegionOption | undefined {
  return REGION_OPTIONS.find((option) => option.id === id);
}

/** A region that is not offered stays as it is: only nothing at all becomes the default. */
export function resolveRegion(value: unknown): string {
  return asText(value)?.toUpperCase() ?? DEFAULT_REGION;
}

/** For a screen to suggest; the stored region never follows the device by itself. @public */
export function detectDeviceRegion(): string | null {
  const region = firstDeviceLocale()?.regionCode?.trim().toUpperCase() ?? '';
  return isKnownRegionId(region) ? region : null;
}

function options<Id extends string>(...ids: Id[]) {
  return ids.map((id) => ({ id, flag: flagOf(id) }));
}

/** A flag is the two letters of its region, written in regional indicator symbols. */
function flagOf(id: string): string {
  const toIndicator = 0x1f1e6 - 'A'.charCodeAt(0);
  return String.fromCodePoint(...id.split('').map((letter) => letter.charCodeAt(0) + toIndicator));
}
