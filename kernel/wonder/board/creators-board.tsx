/*
 * Draws the creators as rank cards below a rail that switches between all of them and those the
 * user follows. Rows, follow state and actions come from the `creators` prop; this component adds
 * the words, badges and marks. An action on a card goes through `toggle`, which words the message
 * and passes the change on to `follow`.
 */
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { nameInText } from '@/kernel/i18n/name-in-text';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { WonderCard } from '@/kernel/wonder/cards/wonder-card';
import { MineRail } from '@/kernel/wonder/lists/mine-rail';
import { wonderMark } from '@/kernel/wonder/sparks/look/skin';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import type { BoardCreatorRow } from './creator-rows';
import type { useBoardCreators } from './use-creators';

/** Whom people like most, and whom the user follows. */
export function CreatorsBoard({ creators }: { creators: ReturnType<typeof useBoardCreators> }) {
  const { board } = useTexts(WONDER_PLAY_TEXTS);
  const { boardAll, boardFollowing, followUndone, undo } = useTexts(WONDER_TEXTS);
  const skin = useWonderSkin();
  const { shown, isFollowed, follow, followed, onlyMine, move } = creators;
  // Widened to plain string keys, since a row's id need not be one that has a badge.
  const badges: Readonly<Record<string, string>> = board.badges;

  function toggle({ id, handle }: BoardCreatorRow, on: boolean) {
    const name = nameInText(handle);
    const done = on ? `${board.following} · ${name}` : interpolate(followUndone, { name });
    // Only an unfollow passes on the words for undoing it.
    follow(id, on, { done, undo: on ? undefined : undo });
  }

  return (
    <>
      <MineRail
        label={board.creators}
        all={boardAll}
        mine={boardFollowing}
        count={followed}
        onlyMine={onlyMine}
        onMove={move}
      />
      {shown.rows.map((row, at) => {
        const isMine = isFollowed(row.id);
        // Looks at own keys only: an id such as "constructor" would otherwise find an inherited
        // member instead of a text.
        const badge = Object.hasOwn(badges, row.id) ? badges[row.id] : undefined;
        // With earnings, the badge has its own place and `meta` holds the sum; without them the
        // badge moves into `meta`. The mark goes by the place among the rows shown, while the rank
        // is the row's own.
        return (
          <WonderCard
            key={row.id}
            model={{
              kind: 'rank',
              id: row.id,
              rank: row.rank,
              name: row.handle,
              initial: row.letter,
              // On a line below the name, so that the name has the full width.
              ...(row.compute
                ? { badge, meta: interpolate(board.earnings, { count: row.compute }) }
                : { meta: badge }),
              mark: wonderMark(skin, at),
              active: isMine,
              actionLabel: isMine ? board.following : board.follow,
              // Takes the new state from the card and does not work it out from `isMine`.
              onAction: (_, on) => toggle(row, on),
            }}
          />
        );
      })}
    </>
  );
}
