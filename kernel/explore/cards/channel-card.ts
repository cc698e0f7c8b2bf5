import type { ContentSeed } from '@/kernel/surfaces/overlay/content-queue';

/** Something to open, as the channels of Explore and Home draw it. */
export interface ChannelCard {
  id: string;
  title: string;
  /** The line under the title. */
  body: string;
  tag: string;
  appId?: string;
  /** For an app this is its label, for a published work the kind that the server has sent. */
  kind?: string;
  domain?: string;
  author?: string;
  /** The page of an app. */
  cdnUrl?: string;
  /** May be the very sound or film that the card is about: see `bff/discover/media-kind.ts`. */
  cover?: string;
  createdAt?: string;
  play?: boolean;
  /** What the detail sheet opens with. */
  seed?: ContentSeed;
}

/** Cards a page. */
export const FEED_PAGE_SIZE = 10;
/** The page’s length, under the name that callers of the feed know. @public */
export const FEED_LIMIT = FEED_PAGE_SIZE;
export const FEED_MAX_LIMIT = 80;
