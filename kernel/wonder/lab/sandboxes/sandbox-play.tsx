/*
 * Picks the view for a lab item and owns the place in that item's slices. The current slice goes
 * two ways, into the game and into the spark, so the prompt box and the actions below follow what
 * the game shows. Games move on only by calling `next`.
 */
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { WonderLabItem } from '@/kernel/wonder/lab/lab-items';
import { labSlices, labSpark } from '@/kernel/wonder/lab/lab-spark';
import type { SandboxHandOffs } from '@/kernel/wonder/lab/sandbox-modal';
import { PlayActions } from '@/kernel/wonder/play/play-actions';
import { PromptBox } from '@/kernel/wonder/play/prompt-box';
import { CatBattle } from './cat-battle';
import { CyberLots } from './cyber-lots';
import type { GameProps } from './game-stage';
import { PixelDungeon } from './pixel-dungeon';
import { DreamParser, FoodScan, Slices, WoodenFish } from './slices';
import { ZenBreath } from './zen-breath';

/** Games with a view of their own. All others use `Slices`. */
const GAMES: Readonly<Record<string, ComponentType<GameProps>>> = {
  'cat-battle': CatBattle,
  'wooden-fish': WoodenFish,
  'dream-parser': DreamParser,
  'food-scan': FoodScan,
  'pixel-dungeon': PixelDungeon,
  zen_breath: ZenBreath,
  cyber_lots: CyberLots,
};

interface SandboxPlayProps extends SandboxHandOffs {
  item: WonderLabItem;
}

/** A game, and what can be made of what it shows. */
export function SandboxPlay({ item, onSeedToCreate, onAskAssistant }: SandboxPlayProps) {
  const texts = { lab: useTexts(WONDER_PLAY_TEXTS).lab, play: useTexts(WONDER_PLAY_TEXTS) };
  const slices = labSlices(texts, item.id);
  // This game shows nothing until the user has drawn a lot.
  const [at, setAt] = useState(item.id === 'cyber_lots' ? -1 : 0);
  // At -1 this is undefined, which games take as "nothing drawn yet".
  const slice = slices[at];
  const spark = labSpark(texts, item, slice);
  // The id must match a key to the letter, hyphens and underscores included; any other id lands on
  // `Slices` without an error.
  const Game = GAMES[item.id] ?? Slices;

  function next() {
    const isFirst = at < 0;
    // The first draw is random, the later ones go in order and wrap around: with 5 slices, place 4
    // leads to 5 % 5 = 0. With no slices the remainder is NaN, which finds no slice either, so the
    // game goes on showing the item.
    setAt(isFirst ? Math.floor(Math.random() * slices.length) : (at + 1) % slices.length);
  }

  return (
    <View style={styles.play}>
      <Game item={item} slice={slice} next={next} />
      <PromptBox prompt={spark.prompt} lines={3} steady />
      <PlayActions
        spark={spark}
        tint={item.accent}
        onAsk={() => onAskAssistant(item, spark.prompt)}
        onCreate={() => onSeedToCreate(item, spark.category, spark.prompt)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  play: { gap: 12 },
});
