/*
 * Shows a power that grows with each press, next to the words of the current slice or, before
 * there is one, of the game itself. The power lives in this component, while the slice comes from
 * outside and next asks for another.
 */
import { useState } from 'react';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppText } from '@/kernel/ui/text/app-text';
import { CardButton } from '@/kernel/wonder/cards/card-button';
import { GameOrb } from './game-orb';
import { type GameProps, GameStage } from './game-stage';

const FIRST_POWER = 40;
const MOST_GAIN = 20;

/** A cat that grows stronger with each change. */
export function CatBattle({ item, slice, next }: GameProps) {
  const { sandbox } = useTexts(WONDER_PLAY_TEXTS);
  const [power, setPower] = useState(FIRST_POWER);
  return (
    <GameStage
      mark={item.accent}
      art={
        <GameOrb mark={item.accent}>
          <AppText size="heading">{power}</AppText>
        </GameOrb>
      }
      kicker={sandbox.catPower}
      title={slice?.title ?? item.title}
      text={slice?.text ?? item.body}
    >
      <CardButton
        icon="shuffle"
        label={sandbox.catMutate}
        tint={item.accent}
        onPress={() => {
          // Math.random stays below 1, so the floor is 0 to 19 and each press adds 1 to 20. The
          // first press leads from 40 to somewhere between 41 and 60, and the power never falls or
          // stands still.
          setPower(power + 1 + Math.floor(Math.random() * MOST_GAIN));
          next();
        }}
      />
    </GameStage>
  );
}
