/*
 * Lays out the play segment: the generators, a gated row of capsules and the shelf of games. The
 * shelf starts from the translated words of the games, lays the overlays from cache or server over
 * them and shows a limited number of tiles with a link for more. A press on a tile records a step
 * and opens the item in the sandbox, whose modal is rendered inside the same block.
 */
import { StyleSheet, View } from 'react-native';
import { useLiveRows } from '@/kernel/explore/use-live-rows';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { ModuleGate } from '@/kernel/modules/module-gate';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { WonderCapsules } from '@/kernel/wonder/capsules/capsule-row';
import { TILE_GRID } from '@/kernel/wonder/cards/tile-card';
import { WonderCard } from '@/kernel/wonder/cards/wonder-card';
import { moreLink } from '@/kernel/wonder/lists/more-link';
import { WonderPlayGenerators } from '@/kernel/wonder/play/play-generators';
import { useWonderRefresh } from '@/kernel/wonder/screen/reread';
import { wonderRhythm } from '@/kernel/wonder/sparks/look/tokens';
import { recordWonderStep } from '@/kernel/wonder/sparks/trail/trail';
import { WonderBlock } from '@/kernel/wonder/sparks/wonder-block';
import { getCachedLabOverlays } from './guest-overlays';
import { type WonderLabItem, wonderLabItems } from './lab-items';
import { overlayWonderLabItems } from './lab-overlay';
import { loadLabOverlays } from './load-overlays';
import { useSandbox } from './use-sandbox';

/** The play segment: ways to an idea, situations, and small games. */
export function WonderLab() {
  // Both are read here, one level above the shelf, because a component cannot change its own key.
  // A new key makes React throw the shelf's state away and mount it afresh.
  const locale = useLocale();
  const account = useSessionIdentityKey();
  return (
    <View style={styles.segment}>
      <WonderPlayGenerators />
      <ModuleGate id="wonder.capsules">
        <WonderCapsules />
      </ModuleGate>
      {/* The key drops the old texts at once when the account or the language changes. */}
      <LabShelf key={`${account} ${locale}`} />
    </View>
  );
}

const TILES = 4;
/**
 * Made once outside the component, so that useLiveRows gets the same object on each render.
 */
const SOURCE = { atHand: getCachedLabOverlays, load: loadLabOverlays };

function LabShelf() {
  const texts = useTexts(WONDER_PLAY_TEXTS).lab;
  const { listMorePlays, listFold } = useTexts(WONDER_TEXTS);
  const { rows: overlays, reread } = useLiveRows(SOURCE);
  useWonderRefresh('play', reread);
  // The overlays are laid on before the list is cut to the tiles shown, so a game that appears
  // later has its new words too. An overlay whose id matches no game changes nothing; the number
  // and order of the games stay as they are.
  const shelf = useShownRows(overlayWonderLabItems(wonderLabItems(texts), overlays), TILES);
  const { open, modal } = useSandbox();

  function play(item: WonderLabItem) {
    // Not awaited, so the game opens without waiting for the record.
    void recordWonderStep('play', item.title);
    open(item);
  }

  return (
    <WonderBlock
      title={texts.title}
      subtitle={texts.sub}
      revealToken={`lab-${shelf.rows.length}`}
      {...moreLink(shelf, { more: listMorePlays, fold: listFold })}
    >
      <View style={TILE_GRID}>
        {shelf.rows.map((item) => {
          // These two are taken out because the card wants them in another form: the accent goes
          // in as mark, and a badge like 'hot' as its translated word, or undefined for 'none'.
          // The rest, such as id, title, body and icon, passes through unchanged.
          const { accent, badge, ...tile } = item;
          return (
            <WonderCard
              key={item.id}
              model={{
                ...tile,
                kind: 'tile',
                mark: accent,
                badge: badge === 'none' ? undefined : texts[badge],
                // Hands over the whole item, not the reduced tile, since the sandbox needs the
                // accent as well.
                onPress: () => play(item),
              }}
            />
          );
        })}
      </View>
      {modal}
    </WonderBlock>
  );
}

const styles = StyleSheet.create({
  segment: { gap: wonderRhythm.breath },
});
