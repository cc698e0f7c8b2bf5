import { isAppLikeItem } from '@/kernel/apps/app-likeness';
import { openApp } from '@/kernel/apps/open-app';
import { openWork } from '@/kernel/apps/open-work';
import { resolveWorkAppId } from '@/kernel/apps/work-app-id';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { hapticLight } from '@/kernel/platform/haptics';
import { openContent } from '@/kernel/surfaces/overlay/overlay-store';
import { resolveWorkType } from '@/kernel/ui/visuals/work-visual';

/** An app runs, anything else is shown with the others of the list to step through. */
export function openChannelCard(card: ChannelCard, cards: readonly ChannelCard[]): void {
  const { id, title, body, tag, appId, cdnUrl, play, seed } = card;
  const known = card.kind ?? (play && !appId && !cdnUrl ? 'audio' : undefined);
  // For an app of the catalog, the kind is only a label such as "Music".
  const kind = seed && known;
  hapticLight();
  const isApp =
    isAppLikeItem({ kind, id, appId, title, body, tag, mediaUrl: cdnUrl }) ||
    resolveWorkType({ type: kind, id, title, tag, appId }) === 'app';
  if (isApp) {
    const named = appId ?? (id.startsWith('app_') ? id : resolveWorkAppId({ id, cdnUrl }));
    void openApp(named, title, cdnUrl);
  } else if (seed) {
    openContent(
      seed,
      cards.flatMap((other) => other.seed ?? []),
    );
  } else {
    openWork({ id, title, meta: tag ? `${tag} · ${body}` : body });
  }
}
