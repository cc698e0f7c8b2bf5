import type { AntomChannel, AntomMethodType, AntomRegion } from '@/kernel/payments/antom/channels';

export type RegionKey = AntomRegion | 'ALL';

export const REGION_KEYS: readonly RegionKey[] = [
  'ALL',
  'GREATER_CHINA',
  'GLOBAL',
  'SE_ASIA',
  'EUROPE',
  'LATAM',
];

/** How many methods show before the rest is unfolded. */
const FOLDED_METHODS = 4;

interface GridView {
  selected: AntomMethodType;
  isExpanded: boolean;
  region: RegionKey;
}

/** The methods to draw. Folded, the chosen one is always among them. */
export function methodsInView(
  offered: readonly AntomChannel[],
  { selected, isExpanded, region }: GridView,
): readonly AntomChannel[] {
  if (isExpanded) {
    return offered.filter(({ regionCategory }) => region === 'ALL' || regionCategory === region);
  }
  const first = offered.slice(0, FOLDED_METHODS);
  const chosen = offered.find(({ type }) => type === selected);
  return chosen && !first.includes(chosen) ? [...first.slice(0, -1), chosen] : first;
}
