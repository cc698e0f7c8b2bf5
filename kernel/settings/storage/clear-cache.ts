import { clearRecentOpens } from '@/kernel/apps/recent-opens';
import { clearDiscoverHides } from '@/kernel/explore/kept/hidden-items';

/** Clears which apps were opened, and which works are hidden. `isGone` is false when some of it comes back. */
export async function clearCache() {
  const [opens, hides] = await Promise.all([clearRecentOpens(), clearDiscoverHides()]);
  return { opens, hides, isGone: opens.returning + hides.returning === 0 };
}
