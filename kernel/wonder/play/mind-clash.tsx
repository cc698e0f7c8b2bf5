/*
 * Asks one two-sided question at a time and turns the answer into an idea. Two pieces of state
 * carry it: a counter that picks the question, and the side taken. The spark is worked out from
 * both at each render, and the actions appear only with it. Asking for another question moves the
 * counter on and clears the side.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { cyan, violet } from '@/kernel/ui/theme/palette';
import { CardButton } from '@/kernel/wonder/cards/card-button';
import { CARD_PRESSED } from '@/kernel/wonder/cards/card-shell';
import { wonderRadius, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { wonderNav } from '@/kernel/wonder/wonder-nav';
import { CLASH_IDS, type ClashSide, clashSpark } from './clashes';
import { PlayActions } from './play-actions';
import { PlayCard } from './play-card';

const SIDES: readonly (readonly [ClashSide, color: string])[] = [
  ['a', violet],
  ['b', cyan],
];

/** A question with two sides. The one that is taken becomes an idea. */
export function WonderMindClash() {
  const play = useTexts(WONDER_PLAY_TEXTS);
  const clashes = useTexts(WONDER_PLAY_TEXTS).clashes;
  const { text, float, line } = useWonderSkin();
  // Starts at random and then goes through the list in order, so no question returns before the
  // others have been dealt.
  const [at, setAt] = useState(() => Math.floor(Math.random() * CLASH_IDS.length));
  const [side, setSide] = useState<ClashSide | null>(null);
  // The counter only grows and is wrapped here: with 6 questions, 5 gives the last and 6 the first
  // again.
  const id = CLASH_IDS[at % CLASH_IDS.length] ?? CLASH_IDS[0];
  const clash = clashes[id];
  // Null until a side is taken. Taking the other side gives another spark with another id, such as
  // clash-trip-b after clash-trip-a.
  const spark = side && clashSpark(play, clashes, id, side);

  // Both steps go together: with the side left in place, the next question would come up already
  // answered.
  function deal() {
    setAt(at + 1);
    setSide(null);
  }

  return (
    <PlayCard
      title={clash.question}
      sub={play.clash.hint}
      action={<CardButton flat icon="refresh" label={play.actions.another} onPress={deal} />}
    >
      <View style={styles.sides}>
        {SIDES.map(([option, color]) => {
          // Compared with the one side in the state, so two can't look taken at once, and a tap on
          // the other moves the mark.
          const isTaken = option === side;
          // Both looks set the same two colors over styles.side, whose border stays 1 wide, so a
          // tap does not shift the layout.
          const look = isTaken
            ? { backgroundColor: colorAlpha(color, 0.16), borderColor: color }
            : { backgroundColor: float, borderColor: line };
          return (
            <Touchable
              key={option}
              label={clash[option]}
              selected={isTaken}
              onPress={() => setSide(option)}
              style={[styles.side, look]}
              pressedStyle={CARD_PRESSED}
            >
              <AppText selectable={false} style={[styles.words, { color: text }]}>
                {clash[option]}
              </AppText>
            </Touchable>
          );
        })}
      </View>
      {spark && (
        <PlayActions
          spark={spark}
          tint={side === 'a' ? violet : cyan}
          onAsk={() => wonderNav().openAssistant(spark.prompt)}
          onCreate={() => openCreateStudio(spark.category, spark.prompt, spark.title)}
        />
      )}
    </PlayCard>
  );
}

const styles = StyleSheet.create({
  sides: { flexDirection: 'row', gap: 8 },
  side: {
    flex: 1,
    minWidth: 0,
    minHeight: 88,
    justifyContent: 'center',
    padding: 12,
    borderWidth: 1,
    borderRadius: wonderRadius.chip,
  },
  words: { fontSize: wonderType.body, lineHeight: 18, fontWeight: '600', textAlign: 'center' },
});
