import type { AppIconName } from '@/kernel/ui/icons/icon-names';

// What the cards of Wonder show. They hold nothing and tell each press with their id; the haptic is theirs.

interface CardBasics {
  id: string;
  /** The card's own colour. */
  mark: string;
}

export interface FeatureModel extends CardBasics {
  title: string;
  body: string;
  kicker: string;
  /** The label of the main button, which does the same as a tap on the card. */
  cta: string;
  /** In place of the cover. */
  icon: AppIconName;
  cover?: string;
  meta?: string;
  /** The second button; it needs both. */
  altLabel?: string;
  onAlt?: (id: string) => void;
  onPress: (id: string) => void;
}

export interface TileModel extends CardBasics {
  title: string;
  body: string;
  cta: string;
  icon: AppIconName;
  badge?: string;
  cover?: string;
  onPress: (id: string) => void;
}

export interface RankModel extends CardBasics {
  /** From 1. */
  rank: number;
  name: string;
  /** One letter, as a rule. */
  initial: string;
  /** Left out when there is nothing to count. */
  meta?: string;
  badge?: string;
  actionLabel: string;
  active: boolean;
  onAction: (id: string, nextActive: boolean) => void;
}

export interface QuoteModel extends CardBasics {
  author: string;
  time: string;
  body: string;
  /** How many like it. */
  countLabel: string;
  liked: boolean;
  /** What the heart does, for a screen reader. */
  likeLabel: string;
  /** Beside the count while the user likes it. */
  mineLabel: string;
  onLike: (id: string, nextLiked: boolean) => void;
  saved?: boolean;
  onSave?: (id: string) => void;
  onCreate?: (id: string) => void;
}

export type WonderCardModel =
  | ({ kind: 'feature' } & FeatureModel)
  | ({ kind: 'tile' } & TileModel)
  | ({ kind: 'rank' } & RankModel)
  | ({ kind: 'quote' } & QuoteModel);
