/*
 * Shows the slice it is given under a fixed kicker and passes a press straight to the parent's
 * `next`; it keeps no state, and falls back to the item's title and body when there is no slice.
 */
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/modules/wonder-play/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { CardButton } from '@/kernel/wonder/cards/card-button';
import { ItemOrb } from './game-orb';
import { type GameProps, GameStage } from './game-stage';

/** What stood in a dream, and what it may have meant. */
export function DreamParser({ item, slice, next }: GameProps) {
  const { sandbox } = useTexts(WONDER_PLAY_TEXTS);
  return (
    <GameStage
      mark={item.accent}
      art={<ItemOrb item={item} />}
      kicker={sandbox.dreamSymbol}
      title={slice?.title ?? item.title}
      text={slice?.text ?? item.body}
    >
      <CardButton icon="refresh" label={sandbox.dreamNext} tint={item.accent} onPress={next} />
    </GameStage>
  );
}
