import { useState } from 'react';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/modules/wonder-play/en';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { CardButton } from '@/kernel/wonder/cards/card-button';
import { ItemOrb } from './game-orb';
import { type GameProps, GameStage } from './game-stage';

/** One thought after the other: for the games that need no more. */
export function Slices({ item, slice, next }: GameProps) {
  const { actions } = useTexts(WONDER_PLAY_TEXTS);
  return (
    <GameStage
      mark={item.accent}
      art={<ItemOrb item={item} />}
      title={slice?.title ?? item.title}
      text={slice?.text ?? item.body}
    >
      {slice && <CardButton icon="refresh" label={actions.another} onPress={next} />}
    </GameStage>
  );
}

/** The same with a knock, which is good for something each time. */
export function WoodenFish({ item, slice, next }: GameProps) {
  const { actions, sandbox } = useTexts(WONDER_PLAY_TEXTS);
  const [{ merit, gain }, setKnocks] = useState({ merit: 0, gain: '' });

  function knock() {
    const { fish } = sandbox;
    setKnocks({ merit: merit + 1, gain: fish[Math.floor(Math.random() * fish.length)] ?? '' });
  }

  return (
    <GameStage
      mark={item.accent}
      art={<ItemOrb item={item} />}
      kicker={gain}
      title={slice?.title ?? item.title}
      text={slice?.text ?? item.body}
    >
      <CardButton icon="refresh" label={actions.another} onPress={next} />
      <CardButton
        icon="music"
        label={interpolate(sandbox.knock, { merit })}
        tint={item.accent}
        repeats
        onPress={knock}
      />
    </GameStage>
  );
}
