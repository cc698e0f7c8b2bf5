/*
 * Lets the user throw until the number is good enough, then offers the way to the next slice. The
 * one state, `thrown`, decides the orb's content, the kicker and which of the two buttons is
 * there. A throw does not touch the slice; `next` is called only from the button that a success
 * brings.
 */
import { useState } from 'react';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { CardButton } from '@/kernel/wonder/cards/card-button';
import { useWobble } from '@/kernel/wonder/dome/use-shake';
import { GameOrb } from './game-orb';
import { type GameProps, GameStage } from './game-stage';

/**
 * Throws run from 1 to 20: 1 to 8 is tough, 9 to 17 a success, 18 to 20 critical.
 */
const SIDES = 20;
const CRITICAL = 18;
const SUCCESS = 9;

/** A room is passed with a good throw; then comes the next. */
export function PixelDungeon({ item, slice, next }: GameProps) {
  const { actions, sandbox } = useTexts(WONDER_PLAY_TEXTS);
  const { style, wobble } = useWobble();
  // Zero means not thrown yet, which no throw can give.
  const [thrown, setThrown] = useState(0);

  function tell(): string | undefined {
    if (thrown === 0) return undefined;
    if (thrown >= CRITICAL) return sandbox.dungeonCritical;
    return thrown >= SUCCESS ? sandbox.dungeonSuccess : sandbox.dungeonTough;
  }

  return (
    <GameStage
      mark={item.accent}
      art={
        <GameOrb mark={item.accent} style={style}>
          {thrown > 0 ? (
            <AppText size="title">{thrown}</AppText>
          ) : (
            <AppIcon name={item.icon} size={28} color={item.accent} />
          )}
        </GameOrb>
      }
      kicker={tell()}
      title={slice?.title ?? item.title}
      text={slice?.text ?? item.body}
    >
      {thrown >= SUCCESS ? (
        <CardButton
          icon="chevronRight"
          label={actions.another}
          tint={item.accent}
          onPress={() => {
            // Without this the next room would open as already passed.
            setThrown(0);
            next();
          }}
        />
      ) : (
        <CardButton
          icon="grid"
          label={item.cta}
          tint={item.accent}
          onPress={() => {
            // A random 0.35 gives 1 + 7 = 8, so the throw button stays; 0.4 gives 1 + 8 = 9, which
            // passes.
            setThrown(1 + Math.floor(Math.random() * SIDES));
            wobble();
          }}
        />
      )}
    </GameStage>
  );
}
