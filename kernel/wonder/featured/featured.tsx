/*
 * Shows one work in front, with a quest, a radar, the doors and the remaining works as tiles below
 * it. The list comes from `useWonderFocuses`; a step counter kept here decides which work leads,
 * and `arrangeFocuses` turns the rest in behind it. Feature card and tiles report presses by id,
 * which is looked up in the list again before anything opens. When there is something to put back,
 * the block's subtitle tells how many and a button offers it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { badgePhase, useOwnContentPhases } from '@/kernel/creation/publish/use-publish-phases';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppShelfSkeleton } from '@/kernel/ui/progress/shelf-skeleton';
import { TILE_GRID } from '@/kernel/wonder/cards/tile-card';
import { WonderCard } from '@/kernel/wonder/cards/wonder-card';
import { moreLink } from '@/kernel/wonder/lists/more-link';
import { wonderMark } from '@/kernel/wonder/sparks/look/skin';
import { wonderRhythm } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { WonderBlock } from '@/kernel/wonder/sparks/wonder-block';
import { WonderTrendingRadar } from '@/kernel/wonder/trending-radar';
import { wonderNav } from '@/kernel/wonder/wonder-nav';
import { arrangeFocuses } from './arrange-focuses';
import { wonderDoors } from './doors';
import { WonderDoorsRow } from './doors-row';
import type { WonderFocus } from './focus';
import { openFocus } from './open-focus';
import { WonderQuestCard } from './quest-card';
import { useWonderFocuses } from './use-focuses';

/**
 * How many tiles stand below the front work until the user expands them.
 */
const FOLDED = 2;

/** One work in front, something to try, and ways into the rest of the app. */
export function WonderFeatured() {
  const texts = useTexts(WONDER_TEXTS);
  const explore = useTexts(EXPLORE_TEXTS);
  const skin = useWonderSkin();
  const owned = useOwnContentPhases(useSessionIdentityKey());
  const { focuses, putBack } = useWonderFocuses();
  // Counts steps, not an index: it may grow past the end of the list, since `arrangeFocuses` wraps
  // it. It can't fall below 0, because the way back is offered just when it is above 0.
  const [steps, setSteps] = useState(0);
  const [isExpanded, setExpanded] = useState(false);
  const nav = wonderNav();

  // With 5 works and 7 steps the index is 7 % 5 = 2: the third work leads, `position` is 3, and
  // the fourth, fifth, first and second follow. While the list is still null, an empty one stands
  // in, so there is no lead and there are no tiles, and a skeleton is drawn.
  const { lead, others, position, total, isLast } = arrangeFocuses(focuses ?? [], steps);
  const tiles = isExpanded ? others : others.slice(0, FOLDED);
  const find = (id: string) => focuses?.find((focus) => focus.id === id);

  // An example brings a `wish` for the assistant; other works fall back to their title. If the id
  // is not found, as with the stand-by card of an empty list, the assistant gets undefined.
  function ask(id: string) {
    const focus = find(id);
    nav.openAssistant(focus?.wish ?? focus?.title);
  }

  // The list passed along starts with the work in front, even when a tile was pressed, so it keeps
  // the order on the screen. Without a match the press leads to Discover.
  function open(id: string) {
    const focus = find(id);
    if (focus && lead) openFocus(focus, [lead, ...others]);
    else nav.openDiscover();
  }

  // The app's own examples are never looked up among the user's works, since they are not `live`.
  // A phase of 'published' gives one chip and any other phase the queued one; no phase gives no
  // label.
  function ownLabel({ id, live }: WonderFocus): string | undefined {
    const phase = live ? badgePhase(owned, id) : null;
    if (!phase) return undefined;
    return phase === 'published' ? explore.detail.mineChip : explore.detail.mineQueuedChip;
  }

  // A work keeps its mark as it moves forward: the first tile at step 2 has mark 2 + 0 + 1 = 3,
  // and at step 3 that work leads with mark 3. The lead's kicker is the own label if there is one,
  // then the popularity, then the usual text.
  return (
    <View style={styles.segment}>
      <WonderBlock
        title={texts.focusKicker}
        subtitle={
          putBack
            ? interpolate(explore.feed.hiddenBody, { count: putBack.ids.length })
            : texts.focusSub
        }
        tally={total > 1 ? interpolate(texts.focusTally, { at: position, total }) : undefined}
        actionLabel={isLast ? texts.focusLoop : texts.focusNext}
        onAction={() => setSteps(steps + 1)}
        backLabel={texts.focusBack}
        onBack={steps > 0 ? () => setSteps(steps - 1) : undefined}
        revealToken={`focus-${steps}`}
      >
        {focuses ? (
          <WonderCard
            model={{
              kind: 'feature',
              id: lead?.id ?? 'focus',
              kicker: (lead && ownLabel(lead)) ?? heatOf(lead) ?? texts.focusPick,
              title: lead?.title ?? texts.focusTitle,
              body: lead?.body ?? texts.focusSub,
              cta: texts.focusEnter,
              icon: 'star',
              mark: wonderMark(skin, steps),
              cover: lead?.cover,
              onPress: open,
              altLabel: texts.ask,
              onAlt: ask,
            }}
          />
        ) : (
          <AppShelfSkeleton rows={1} />
        )}
        {putBack && (
          <AppButton
            variant="ghost"
            label={interpolate(explore.feed.hiddenAction, { count: putBack.ids.length })}
            onPress={() => void putBack.putBack()}
          />
        )}
      </WonderBlock>
      <WonderQuestCard />
      <WonderTrendingRadar />
      <WonderDoorsRow
        doors={wonderDoors(texts, nav)}
        title={texts.doorsTitle}
        subtitle={texts.doorsSub}
      />
      {tiles.length > 0 && (
        <WonderBlock
          title={texts.focusMore}
          delay={120}
          revealToken={`more-${steps}-${tiles.length}`}
          {...moreLink(
            {
              left: others.length - tiles.length,
              expanded: isExpanded,
              // With 5 works there are 4 others: folded, 2 tiles show and `left` is 2; expanded,
              // all 4 show and `left` is 0. Stepping does not fold the tiles again.
              grow: () => setExpanded(true),
              fold: () => setExpanded(false),
            },
            { more: texts.focusExpand, fold: texts.focusFold },
          )}
        >
          <View style={TILE_GRID}>
            {tiles.map((focus, at) => (
              <WonderCard
                key={focus.id}
                model={{
                  kind: 'tile',
                  id: focus.id,
                  title: focus.title,
                  body: focus.body,
                  cta: texts.focusEnter,
                  icon: at === 0 ? 'bulb' : 'layers',
                  mark: wonderMark(skin, steps + at + 1),
                  badge: ownLabel(focus),
                  cover: focus.cover,
                  onPress: open,
                }}
              />
            ))}
          </View>
        </WonderBlock>
      )}
    </View>
  );
}

/** The star shows that the number is about popularity. */
function heatOf(focus: WonderFocus | undefined): string | undefined {
  // Without a work or its `meta` this is undefined, so that the `??` in the kicker moves on to the
  // usual text.
  return focus?.meta && `★ ${focus.meta}`;
}

const styles = StyleSheet.create({ segment: { gap: wonderRhythm.breath } });
