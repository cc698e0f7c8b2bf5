import type { ContentSeed } from '@/kernel/surfaces/overlay/content-queue';

/** Something to open, as the channels of Explore and Home draw it. */
export interface ChannelCard {
  id: string;
  title: string;
  /** The line under the title. */
  body: string;
  tag: string;
  appId?: string;
  /** Of an app its label, of a published piece the word that the server has for it. */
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
export const FEED_LIMIT = FEED_PAGE_SIZE;
export const FEED_MAX_LIMIT = 80;
