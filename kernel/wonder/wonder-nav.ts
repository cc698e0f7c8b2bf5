import { openFeaturedApp } from '@/kernel/apps/open-app';
import { getImHost } from '@/kernel/assistant/host/im-host';
import { isSignedIn } from '@/kernel/session/session-settle';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { openDiscoverChannel, openDiscoverList } from '@/kernel/surfaces/links/explore-links';
import { openAppMarket } from '@/kernel/surfaces/links/market-links';
import { deliverWonderSegment } from '@/kernel/surfaces/links/wonder-links';

/** The ways out of Wonder. */
export interface WonderNav {
  /** The text stands in the assistant's field and waits there. */
  openAssistant(text?: string): void;
  openCreate(): void;
  openDiscover(): void;
  openInsights(): void;
  openLab(): void;
  openMarket(): void;
}

export function wonderNav(): WonderNav {
  return {
    openAssistant: (text) => getImHost().openAssistant(text),
    openCreate: () => openCreateStudio('music'),
    openDiscover: openDiscoverList,
    openInsights: () => openDiscoverChannel('insights'),
    openLab,
    openMarket: openAppMarket,
  };
}

/** Opens the small games. If the server has switched them off, something else to play with opens. */
function openLab(): void {
  if (deliverWonderSegment('play')) return;
  if (isSignedIn()) openCreateStudio('music');
  else void openFeaturedApp();
}
