/*
 * Shows one quest at a time as a card and lets the user swap it, ask the assistant about it or
 * carry it into the create studio. Two sources feed it: the built-in quests, walked by a turn
 * counter, and a spark pool that gets those same quests as its fallback. The pool's current item
 * supplies the words when there is one, while the accent colour comes from the built-in quest of
 * the current turn. Both end in a single spark, which the text and the actions share.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { useLargeText } from '@/kernel/ui/theme/theme-bridge';
import { CardButton } from '@/kernel/wonder/cards/card-button';
import { wonderCardShell } from '@/kernel/wonder/cards/card-shell';
import { gameSparkId } from '@/kernel/wonder/play/game-sparks';
import { PlayActions } from '@/kernel/wonder/play/play-actions';
import { formatQuestAskText } from '@/kernel/wonder/play/templates';
import { cardSpark } from '@/kernel/wonder/sparks/almanac/card-spark';
import { wonderRadius, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { useDynamicSparkPool } from '@/kernel/wonder/sparks/pools/use-spark-pool';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import { wonderNav } from '@/kernel/wonder/wonder-nav';
import { getQuestItems, questSpark } from './quests';

/** One thing to try today: to talk about, to keep, or to begin with. */
export function WonderQuestCard() {
  const playTexts = useTexts(WONDER_PLAY_TEXTS);
  const texts = playTexts.quest;
  const skin = useWonderSkin();
  const isLarge = useLargeText();
  const [turn, setTurn] = useState(0);
  const quests = getQuestItems(useTexts(WONDER_TEXTS).quests);
  // Keeps the order of the quests, so that one index fits both lists.
  const fallbackItems = quests.map((quest) => questSpark(quest, playTexts));
  const { currentItem, rollNext } = useDynamicSparkPool({
    scenario: 'today-quest',
    batchSize: 5,
    lowWatermark: 1,
    fallbackItems,
  });
  // The turn only grows, so the remainder brings it back into the list: with six quests, turn 7
  // shows index 1. With no quests it is NaN, both lookups give undefined and the card stays away.
  const at = turn % quests.length;
  const quest = quests[at];
  const item = currentItem ?? fallbackItems[at];
  // Stands below the hooks, because React needs them to run in the same order on each render.
  if (!quest || !item) return null;

  // The fields after the spread replace what cardSpark gave, so lane, icon and tone are the same
  // whether the item came from the pool or from the built-in quests. Moving the spread to the end
  // would let the item's own values win.
  const idea: WonderSpark = {
    ...cardSpark(item, quest.badge),
    id: gameSparkId('quest', item.id),
    lane: 'satchel',
    icon: 'spark',
    tone: 'violet',
  };
  const { title, body, kicker, category, prompt } = idea;

  return (
    <View style={[styles.card, wonderCardShell(skin, wonderRadius.card)]}>
      <View style={[styles.head, isLarge && styles.wrapping]}>
        <View style={[styles.dot, { backgroundColor: quest.accent }]} />
        <AppText
          numberOfLines={1}
          style={[styles.kicker, { color: tagInk(quest.accent, skin.isDark) }]}
        >
          {kicker}
        </AppText>
        <AppText
          numberOfLines={1}
          style={[styles.tag, isLarge && styles.whole, { color: skin.muted }]}
        >
          {texts.tag}
        </AppText>
        <CardButton
          flat
          icon="refresh"
          label={texts.reroll}
          onPress={() => {
            // Both sources move on together. The counter changes the accent, and also the words as
            // long as the pool has no item; the roll asks the pool for its next one and is not
            // awaited, so the card can change its colour before that is done.
            setTurn(turn + 1);
            void rollNext();
          }}
        />
      </View>
      <Heading>
        <AppText style={[styles.title, { color: skin.text }]}>{title}</AppText>
      </Heading>
      <AppText style={[styles.body, { color: skin.muted }]}>{body}</AppText>
      <PlayActions
        spark={idea}
        tint={quest.accent}
        onAsk={() => wonderNav().openAssistant(formatQuestAskText(playTexts, title, body))}
        onCreate={() =>
          openCreateStudio(category, prompt, interpolate(texts.loadedToast, { title }))
        }
      />
    </View>
  );
}

/**
 * In large text the head may wrap and the tag starts from half the row. Otherwise the kicker may
 * shrink and the tag takes the room that is left, with minWidth 0 letting it become narrower than
 * its words.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  kicker: { flexShrink: 1, fontSize: 12, fontWeight: '800' },
  tag: { flex: 1, minWidth: 0, fontSize: 12 },
  wrapping: { flexWrap: 'wrap' },
  whole: { flexBasis: '50%' },
  title: { fontSize: wonderType.sectionTitle, lineHeight: 22, fontWeight: '800' },
  body: { fontSize: wonderType.body, lineHeight: 19 },
});
