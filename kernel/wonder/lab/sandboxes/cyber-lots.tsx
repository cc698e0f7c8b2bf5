/*
 * Puts a short wait between the press and the draw: the press starts the wobble and the busy
 * state, and when 600 ms are over the parent's `next` is asked for a slice. Until one arrives, the
 * item's own title and body stand in.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useTexts } from '@/kernel/i18n/use-texts';
import { CardButton } from '@/kernel/wonder/cards/card-button';
import { useWobble } from '@/kernel/wonder/dome/use-shake';
import { ItemOrb } from './game-orb';
import { type GameProps, GameStage } from './game-stage';

const SHAKE_MS = 600;

/** A lot, after a good shake. */
export function CyberLots({ item, slice, next }: GameProps) {
  const { sandbox } = useTexts(WONDER_PLAY_TEXTS);
  const [isShaking, setShaking] = useState(false);
  const { style, wobble } = useWobble();
  // An effect event sees the `next` of the latest render, and so the effect need not list it,
  // which could start the wait over.
  const draw = useEffectEvent(() => {
    setShaking(false);
    next();
  });
  useEffect(() => {
    if (!isShaking) return;
    const timer = setTimeout(() => draw(), SHAKE_MS);
    // Closing the game during the shake cancels the draw.
    return () => clearTimeout(timer);
  }, [isShaking]);
  const rest = slice ? sandbox.lotsAgain : sandbox.lotsShake;
  return (
    <GameStage
      mark={item.accent}
      art={<ItemOrb item={item} style={style} />}
      kicker={slice && sandbox.lotsTitle}
      title={slice?.title ?? item.title}
      text={slice?.text ?? item.body}
    >
      <CardButton
        icon="shuffle"
        label={isShaking ? sandbox.lotsShaking : rest}
        tint={item.accent}
        busy={isShaking}
        onPress={() => {
          setShaking(true);
          wobble();
        }}
      />
    </GameStage>
  );
}
