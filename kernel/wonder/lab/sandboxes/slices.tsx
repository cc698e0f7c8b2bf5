/*
 * Holds the games that are little more than a slice and a button or two. Each picks its kicker,
 * text and buttons and leaves the rest to `SliceStage`, which fills in the item's words when there
 * is no slice and passes it all to `GameStage`. The slice itself belongs to the parent and changes
 * through `next`; only the knocks are kept here.
 */
import { type ReactNode, useState } from 'react';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { CardButton } from '@/kernel/wonder/cards/card-button';
import { ItemOrb } from './game-orb';
import { type GameProps, GameStage } from './game-stage';

/** One thought after the other: for the games that need no more. */
export function Slices({ item, slice, next }: GameProps) {
  const { actions } = useTexts(WONDER_PLAY_TEXTS);
  // Without a slice there is nothing to go on from, so the button is left out.
  return (
    <SliceStage item={item} slice={slice}>
      {slice && <CardButton icon="refresh" label={actions.another} onPress={next} />}
    </SliceStage>
  );
}

/** What stood in a dream, and what it may have meant. */
export function DreamParser({ item, slice, next }: GameProps) {
  const { sandbox } = useTexts(WONDER_PLAY_TEXTS);
  return (
    <SliceStage item={item} slice={slice} kicker={sandbox.dreamSymbol}>
      <CardButton icon="refresh" label={sandbox.dreamNext} tint={item.accent} onPress={next} />
    </SliceStage>
  );
}

/** A dish, tasted in words. */
export function FoodScan({ item, slice, next }: GameProps) {
  const { sandbox } = useTexts(WONDER_PLAY_TEXTS);
  // A copy, since the slice belongs to the parent. A missing slice stays missing, so the item's
  // body appears without the label.
  const tasted = slice && { ...slice, text: `${sandbox.foodNotes}: ${slice.text}` };
  return (
    <SliceStage item={item} slice={tasted}>
      <CardButton icon="refresh" label={sandbox.foodNext} tint={item.accent} onPress={next} />
    </SliceStage>
  );
}

/** With a knock, which is good for something each time. */
export function WoodenFish({ item, slice, next }: GameProps) {
  const { actions, sandbox } = useTexts(WONDER_PLAY_TEXTS);
  // Count and phrase change together in one state. They live as long as the game is mounted, and
  // moving to another thought does not reset them.
  const [{ merit, gain }, setKnocks] = useState({ merit: 0, gain: '' });

  // Leaves the thought where it is, as `next` is not called.
  function knock() {
    const { fish } = sandbox;
    // With 4 phrases a random 0.6 gives place 2, the third. Each knock draws anew, so the same
    // phrase may come twice in a row.
    setKnocks({ merit: merit + 1, gain: fish[Math.floor(Math.random() * fish.length)] ?? '' });
  }

  return (
    <SliceStage item={item} slice={slice} kicker={gain}>
      <CardButton icon="refresh" label={actions.another} onPress={next} />
      <CardButton
        icon="music"
        label={interpolate(sandbox.knock, { merit })}
        tint={item.accent}
        repeats
        onPress={knock}
      />
    </SliceStage>
  );
}

interface SliceStageProps extends Pick<GameProps, 'item' | 'slice'> {
  kicker?: string;
  children: ReactNode;
}

/** The game tells of itself until the first thought is drawn. */
function SliceStage({ item, slice, kicker, children }: SliceStageProps) {
  return (
    <GameStage
      mark={item.accent}
      art={<ItemOrb item={item} />}
      kicker={kicker}
      title={slice?.title ?? item.title}
      text={slice?.text ?? item.body}
    >
      {children}
    </GameStage>
  );
}
