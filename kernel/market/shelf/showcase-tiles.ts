/*
 * Builds four fixed tiles that lead to other places than an app's own sheet. They carry no `app`,
 * so they show neither star nor price, and no `onPeek`, so a long press has no handler. Each `id`
 * also serves as the list key and as the badge's `appId`, so it has to stay unique.
 */
import { openFeaturedApp } from '@/kernel/apps/open-app';
import { openCreateStudioHome } from '@/kernel/surfaces/links/create-links';
import { openDiscoverList } from '@/kernel/surfaces/links/explore-links';
import { openWonderSegment } from '@/kernel/surfaces/links/wonder-links';
import type { MarketCopy } from './scopes';
import type { ShelfTile } from './shelf-items';

/** In the place of featured apps, while there are none. */
export function marketShowcaseTiles(copy: MarketCopy): ShelfTile[] {
  return [
    {
      id: 'runtime',
      title: copy.tileRuntime,
      body: copy.tileRuntimeBody,
      hint: copy.tileRuntimeHint,
      // `void` drops the result: a tile's `onPress` returns nothing, and nobody waits for the
      // opening.
      onPress: () => void openFeaturedApp(),
    },
    {
      id: 'studio',
      title: copy.tileStudio,
      body: copy.tileStudioBody,
      hint: copy.tileStudioHint,
      onPress: () => openCreateStudioHome(),
    },
    {
      id: 'lab',
      title: copy.tileLab,
      body: copy.tileLabBody,
      hint: copy.tileLabHint,
      onPress: () => openWonderSegment('play'),
    },
    {
      id: 'hub',
      title: copy.tileHub,
      body: copy.tileHubBody,
      hint: copy.tileHubHint,
      onPress: openDiscoverList,
    },
  ];
}
