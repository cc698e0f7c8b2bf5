import type { PublishableWork } from '@/kernel/bff/publications/publish-body';
import { hasPublishIntent, hydratePublishIntent } from '@/kernel/creation/publish/publish-intents';
import { redeemFinishedWorks } from '@/kernel/creation/publish/redeem-works';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { withoutNone } from '@/kernel/net/fields';
import { type CreateHistoryEntry, type HistoryWork, historyRow } from './rows';

/** Publishes what was to be published as soon as it is finished. */
export async function redeemPublishPromises(
  works: readonly HistoryWork[],
  locale: LocaleCode,
): Promise<void> {
  await hydratePublishIntent();
  const promised = works.filter(({ id, status }) => status === 'completed' && hasPublishIntent(id));
  await redeemFinishedWorks(promised.map((work) => publishableRow(historyRow(work, locale))));
}

/** Pictures stand in for the media of a work that has no other, and for its cover. */
export function publishableRow(row: CreateHistoryEntry): PublishableWork {
  const { id, title, status, kind, caption, assetId } = row;
  const { mediaUrl, audioUrl, videoUrl, imageUrl, coverUrl } = row;
  const media = mediaUrl ?? audioUrl ?? videoUrl ?? imageUrl ?? coverUrl;
  return withoutNone({
    jobId: id,
    title,
    status,
    kind,
    summary: caption || undefined,
    mediaUrl: media,
    coverUrl: coverUrl ?? imageUrl,
    assetId,
  });
}
