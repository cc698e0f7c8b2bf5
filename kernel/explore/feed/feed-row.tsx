/*
 * Draws one card of the feed and connects its actions. The detected type shapes the middle: an
 * article gets a longer, quoted text and no look, while the others get an app, sound or picture
 * block. Opening, saving, sharing and the menu each have one handler, used both by the visible
 * controls and by the actions of the outer view. That view presents the row to a screen reader as
 * a single stop, so a new control inside needs a matching action there to be reachable.
 */
import { StyleSheet, View } from 'react-native';
import { toggleSavedPiece } from '@/kernel/explore/actions/save-piece';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { exploreTagLabel } from '@/kernel/explore/explore-copy';
import { useIsSaved } from '@/kernel/explore/kept/use-is-saved';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { oneStop, WITHIN_STOP } from '@/kernel/ui/a11y/one-stop';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { useLatest } from '@/kernel/ui/state/use-latest';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { AppBlock } from './app-block';
import { AuthorLine } from './author-line';
import { getAuthorInfo } from './card-author';
import { type ContentType, detectContentType } from './card-kind';
import { PictureBlock } from './picture-block';
import { RowPill } from './row-pill';
import { shareCard } from './share-card';
import { SoundBlock } from './sound-block';

interface ExploreFeedRowProps {
  card: ChannelCard;
  /** When it was made, in words. */
  stamp: string;
  onPress: (card: ChannelCard) => void;
  onMenu: (card: ChannelCard) => void;
  onEnlarge: (card: ChannelCard) => void;
}

/** One piece of the feed: who made it, what it is, and a look at it. */
export function ExploreFeedRow({ card, stamp, onPress, onMenu, onEnlarge }: ExploreFeedRowProps) {
  const { feed, detail, row } = useTexts(EXPLORE_TEXTS);
  const colors = useColors();
  // Decides the save label, the selected pill and, on a press, which way the toggle goes.
  const saved = useIsSaved(card.id);
  // The list asks the same function for this card's kind, so the row and the list agree on it.
  const type = detectContentType(card);
  const isArticle = type === 'article';
  const heat = card.seed?.hot;
  const saveLabel = saved ? detail.saved : detail.save;
  // The pill shows the heat in place of the word when there is one, so the reading has to carry
  // both: with the label 'Saved' and a heat of 120 it is 'Saved, 120'. Without a heat it is the
  // label alone.
  const saveReading = [saveLabel, heat].filter(Boolean).join(', ');

  // Lists reuse rows for other cards. Reading the latest values here keeps the buttons from being drawn again.
  const shown = useLatest({ card, saved });
  // Shared by the row's main action, the title and the look, so all of them open the same card.
  const open = () => onPress(shown().card);
  const showMenu = () => onMenu(shown().card);
  const enlarge = () => onEnlarge(shown().card);
  const share = () => void shareCard(shown().card);
  const save = () => {
    // Read once, so that the card and its saved flag belong to the same moment.
    const now = shown();
    const { id, title, seed } = now.card;
    // A card without a seed has neither value, and both are then passed on as undefined.
    const { meta, hot } = seed ?? {};
    // The flag tells the state before the press, not the one wanted. The texts go along as the
    // second argument.
    void toggleSavedPiece({ id, title, saved: now.saved, meta, hot }, detail);
  };
  const { title } = card;
  const tag = exploreTagLabel(useLocale(), card.tag);
  // Uses the same fallback as the author line, so the name that is read out is the one that is
  // drawn.
  const { name } = getAuthorInfo(card, row.defaultAuthor);

  // The spoken label joins title, author, tag, time and text in that order and skips empty parts.
  // The title is therefore the first thing heard.
  return (
    <View
      {...oneStop([title, name, tag, stamp, card.body].filter(Boolean).join(', '), open, [
        { name: 'save', label: saveReading, run: save },
        { name: 'share', label: detail.share, run: share },
        { name: 'menu', label: feed.rowMore, run: showMenu },
      ])}
      style={[styles.card, cardLook(colors, useIsDark())]}
    >
      <View {...WITHIN_STOP} style={styles.parts}>
        <View style={styles.head}>
          <AuthorLine card={card} stamp={stamp} />
          <Touchable
            label={feed.rowMore}
            hint={feed.rowMoreHint}
            onPress={showMenu}
            hitSlop={MORE_HIT}
            style={styles.more}
          >
            <AppIcon name="ellipsis" size={14} color={colors.textMuted} />
          </Touchable>
        </View>
        <CardPress label={title} onPress={open} style={styles.texts}>
          <AppText numberOfLines={2} style={styles.title}>
            {title}
          </AppText>
          {card.body !== '' && (
            <View style={isArticle && [styles.quote, { borderColor: colors.accent }]}>
              <AppText
                size="caption"
                tone="muted"
                numberOfLines={isArticle ? 5 : 2}
                style={styles.body}
              >
                {card.body}
              </AppText>
            </View>
          )}
        </CardPress>
        {!isArticle && <Look card={card} type={type} onOpen={open} onEnlarge={enlarge} />}
        <View style={styles.pills}>
          <RowPill
            icon="star"
            label={heat ?? saveLabel}
            reading={saveReading}
            selected={saved}
            onPress={save}
          />
          <RowPill icon="share" label={detail.share} onPress={share} />
        </View>
      </View>
    </View>
  );
}

interface LookProps {
  card: ChannelCard;
  type: ContentType;
  onOpen: () => void;
  onEnlarge: () => void;
}

/**
 * Articles do not get here, because the row leaves the look out for them.
 */
function Look({ card, type, onOpen, onEnlarge }: LookProps) {
  if (type === 'app') return <AppBlock card={card} onOpen={onOpen} />;
  // Apps and sounds have no use for onEnlarge; only the picture block can show its cover larger.
  if (type === 'music') return <SoundBlock card={card} onOpen={onOpen} />;
  // Films and still pictures share one block, and this flag tells it which of them it draws.
  const isVideo = type === 'video';
  return <PictureBlock card={card} isVideo={isVideo} onOpen={onOpen} onEnlarge={onEnlarge} />;
}

/**
 * Widens the 24 point button by 10 on each side, to 44 by 44, without taking more room in the
 * layout.
 */
const MORE_HIT = 10;

/**
 * The quote uses start instead of left, so its bar moves to the right in languages written from
 * right to left.
 */
const styles = StyleSheet.create({
  card: { padding: space.md, borderRadius: radius.md },
  parts: { gap: space.sm },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  more: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  texts: { gap: space.xs },
  title: { fontWeight: '700' },
  body: { lineHeight: 18 },
  quote: { borderStartWidth: 3, paddingStart: space.md },
  pills: { flexDirection: 'row', gap: space.sm },
});
