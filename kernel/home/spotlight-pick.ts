import { compactApps, compactFeed } from '@/kernel/explore/feed-rows';
import { textOf } from '@/kernel/net/fields';

export interface HomeSpotlight {
  title: string;
  body: string;
  badge: string;
}

type Rows = readonly object[] | null | undefined;

/** Apps that only try out the platform. */
const INTERNAL = ['Bridge Check', 'Container Check'];

/** What is most worth a look; null when there is nothing but the app's own words. */
export function overlayHomeSpotlight(
  fallback: HomeSpotlight,
  hero: Rows,
  apps: Rows,
): HomeSpotlight | null {
  const piece = compactFeed(hero)?.[0];
  const app = compactApps(apps)?.[0];
  const title = textOf(piece, 'title') ?? textOf(app, 'title');
  if (!title || INTERNAL.some((name) => title.includes(name))) return null;
  return {
    title,
    body: textOf(piece, ['detail', 'meta']) ?? textOf(app, 'subtitle') ?? fallback.body,
    badge: textOf(piece, ['hot', 'meta']) ?? textOf(app, 'kindLabel') ?? fallback.badge,
  };
}
