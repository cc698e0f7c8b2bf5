/*
 * Shows the slice it is given with the notes label and a colon before its text; without a slice
 * the item's body stands there with no label. A press goes straight to the parent's `next`, which
 * picks what follows.
 */
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/modules/wonder-play/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { CardButton } from '@/kernel/wonder/cards/card-button';
import { ItemOrb } from './game-orb';
import { type GameProps, GameStage } from './game-stage';

/** A dish, tasted in words. */
export function FoodScan({ item, slice, next }: GameProps) {
  const { sandbox } = useTexts(WONDER_PLAY_TEXTS);
  return (
    <GameStage
      mark={item.accent}
      art={<ItemOrb item={item} />}
      title={slice?.title ?? item.title}
      text={slice ? `${sandbox.foodNotes}: ${slice.text}` : item.body}
    >
      <CardButton icon="refresh" label={sandbox.foodNext} tint={item.accent} onPress={next} />
    </GameStage>
  );
}
