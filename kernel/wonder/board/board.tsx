/*
 * Shows the board with a switch between creators and apps, and draws the list that is chosen. The
 * data of both is held here whichever is shown, so the title block, the link for more and the
 * refresh work from one place. A press on an app row opens either a micro-app or a game in the
 * sandbox.
 */
import { useState } from 'react';
import { openApp } from '@/kernel/apps/open-app';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { useSandbox } from '@/kernel/wonder/lab/use-sandbox';
import { wonderLeaders } from '@/kernel/wonder/lists/community-list';
import { moreLink } from '@/kernel/wonder/lists/more-link';
import { useWonderRefresh } from '@/kernel/wonder/screen/reread';
import { WonderBlock } from '@/kernel/wonder/sparks/wonder-block';
import { WonderTrendingRadar } from '@/kernel/wonder/trending-radar';
import { WonderAppRankRow } from './app-rank-row';
import type { BoardAppRow } from './app-rows';
import { CreatorsBoard } from './creators-board';
import { useBoardApps } from './use-board-apps';
import { useBoardCreators } from './use-creators';

type BoardDimension = 'creators' | 'apps';

/** Whom people like, and what they play with. */
export function WonderBoard() {
  const { board } = useTexts(WONDER_PLAY_TEXTS);
  const words = useTexts(WONDER_TEXTS);
  const [dimension, setDimension] = useState<BoardDimension>('creators');
  // Both hooks run whatever the choice, as React needs the same hooks in the same order at each
  // render.
  const creators = useBoardCreators();
  const apps = useBoardApps();
  // Its modal is rendered outside the switch, so changing the list does not take it out of the
  // tree.
  const sandbox = useSandbox();
  // Rereads both lists, so the hidden one is not left behind when the user switches to it.
  useWonderRefresh('board', () => Promise.all([wonderLeaders.read(), apps.reread()]));

  function play(row: BoardAppRow) {
    // The `appId` decides: with one the micro-app opens under the row's title, without one the row
    // is turned back into its game.
    if (row.appId) void openApp(row.appId, row.title, row.cdnUrl);
    else sandbox.open(apps.gameOf(row));
  }

  const isApps = dimension === 'apps';
  // The rows and the link for more must come from the same list, or the link would unfold the
  // hidden one.
  const shown = isApps ? apps.shown : creators.shown;
  const more = isApps ? words.listMorePlays : words.listMorePeople;
  return (
    <WonderBlock
      title={board.title}
      subtitle={board.sub}
      revealToken={`board-${dimension}-${creators.shown.rows.length}`}
      {...moreLink(shown, { more, fold: words.listFold })}
    >
      <WonderTrendingRadar />
      <AppFilterRail<BoardDimension>
        label={board.title}
        options={[
          { id: 'creators', label: board.creators },
          { id: 'apps', label: board.apps },
        ]}
        value={dimension}
        onChange={setDimension}
      />
      {isApps ? (
        apps.shown.rows.map((row, at) => (
          <WonderAppRankRow
            key={row.id}
            item={row}
            rank={at + 1}
            playLabel={board.play}
            onPlay={play}
          />
        ))
      ) : (
        <CreatorsBoard creators={creators} />
      )}
      {sandbox.modal}
    </WonderBlock>
  );
}
