import { isAppLikeItem } from '@/kernel/apps/app-likeness';
import type { DiscoverContent } from '@/kernel/bff/discover/content-item';
import { drawableCover, mediaKindOf } from '@/kernel/bff/discover/media-kind';
import type { ReceiptPhase } from '@/kernel/creation/publish/publish-receipts';
import type { ExplorePiece } from '@/kernel/explore/actions/report-piece';
import { cleanBilingualCopy } from '@/kernel/explore/clean-copy';
import {
  exploreDetailChannelLabel,
  exploreDetailCopy,
  exploreDetailKindLabel,
  exploreTagLabel,
  showcaseDetailBody,
} from '@/kernel/explore/explore-copy';
import { formatNoteCreatedAt } from '@/kernel/i18n/note-stamp';
import { keepExploreChannelId } from '@/kernel/surfaces/links/explore-links';
import type { ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import { resolveWorkType } from '@/kernel/ui/visuals/work-visual';

/** How the piece is taken in: it runs, it is heard, or it is looked at. */
export type PieceForm = 'app' | 'sound' | 'film' | 'picture';

export interface DetailView {
  /** In the words of the reader. */
  piece: ExplorePiece;
  subtitle: string;
  channel: { id: string; label: string } | null;
  chips: string[];
  body: string;
  form: PieceForm;
  mediaUrl: string | null;
  /** Of an app. */
  pageUrl?: string;
  /** A picture of it, if there is one. */
  cover?: string;
  author: string | null;
}

export const CHIP_MAX = 3;

/** What the sheet says of a piece: by what the server tells, and until that is there by what its list knew. */
export function detailView(
  seed: ContentSeed,
  content: DiscoverContent | null,
  ownPhase: ReceiptPhase | null,
  locale: string,
): DetailView {
  const copy = exploreDetailCopy(locale);
  const clean = (text: string | null | undefined) => cleanBilingualCopy(text, locale);
  const piece: ExplorePiece = {
    id: seed.id,
    title: clean(content?.title ?? seed.title),
    meta: clean(content?.meta ?? seed.meta),
    hot: content?.hot ?? seed.hot ?? '',
    detail: clean(content?.detail),
  };
  const channelLabel = exploreDetailChannelLabel(locale, content?.channel);
  const channelId = channelLabel && keepExploreChannelId(content?.channel);
  const kindLabel = exploreDetailKindLabel(locale, content?.kind);
  const tag = exploreTagLabel(locale, piece.meta);
  const mediaUrl = content?.mediaUrl ?? seed.cover ?? null;
  const form = formOf(piece, content, mediaUrl);
  const published = content?.mediaUrl ?? undefined;
  const file = mediaKindOf(published);
  const chips = [
    ownPhase && (ownPhase === 'published' ? copy.mineChip : copy.mineQueuedChip),
    kindLabel,
    // Some lists only repeat here what the sheet shows below anyway.
    ![kindLabel, channelLabel, piece.detail].includes(tag) && tag,
    piece.hot && `${copy.heat} ${piece.hot}`,
    formatNoteCreatedAt(content?.fetchedAt),
  ];
  return {
    piece,
    subtitle: channelLabel ? `${copy.channelPrefix} · ${channelLabel}` : copy.eyebrow,
    channel: channelId ? { id: channelId, label: channelLabel } : null,
    chips: chips.flatMap((chip) => chip || []).slice(0, CHIP_MAX),
    body: piece.detail || showcaseDetailBody(seed.id, locale) || copy.showcaseBody,
    form,
    mediaUrl,
    pageUrl: form === 'app' && !file ? published : undefined,
    cover:
      file === 'picture' || (form === 'picture' && !file && published)
        ? published
        : drawableCover(seed.cover),
    author: content?.author ?? seed.author ?? null,
  };
}

/** The kind decides if it is known. By its words alone, an article about apps would count as an app. */
function formOf(
  { id, title, meta }: ExplorePiece,
  content: DiscoverContent | null,
  mediaUrl: string | null,
): PieceForm {
  const kind = content?.kind;
  const media = mediaKindOf(mediaUrl);
  if (kind === 'audio' || kind === 'music' || media === 'sound') return 'sound';
  if (kind === 'video' || media === 'film') return 'film';
  const isApp = kind
    ? kind === 'app'
    : isAppLikeItem({ id, title, mediaUrl: content?.mediaUrl }) ||
      content?.channel?.includes('app') ||
      resolveWorkType({ id, title, meta }) === 'app';
  return isApp ? 'app' : 'picture';
}
