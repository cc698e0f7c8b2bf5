/*
 * Puts together the area above the segments: head, lead text, the spark of the day and three
 * figures. It reads the satchel, the spark and the counts through hooks and passes plain values
 * down to parts that just draw them. The mood press is passed up to the parent, while opening and
 * closing the satchel sheet is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { groupCount } from '@/kernel/i18n/group-amount';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';
import { AppText } from '@/kernel/ui/text/app-text';
import { useWonderLeadSpark } from '@/kernel/wonder/sparks/almanac/use-lead-spark';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { wonderSatchel } from '@/kernel/wonder/sparks/satchel';
import { DomeHead } from './dome-head';
import { DomeSpark } from './dome-spark';
import { WonderDomeStats } from './dome-stats';
import { useWonderCounts } from './use-counts';

const SatchelSheet = lazyScreen(
  async () => (await import('@/kernel/wonder/satchel/satchel-sheet')).WonderSatchelSheet,
  { hold: 'none' },
);

interface WonderDomeProps {
  /** The user wants another light. */
  onMoodPress: () => void;
}

/** What stands above the segments: the idea of the day. */
export function WonderDome({ onMoodPress }: WonderDomeProps) {
  const texts = useTexts(WONDER_TEXTS);
  const { muted } = useWonderSkin();
  const spark = useWonderLeadSpark();
  // As long as the satchel has no value, nothing counts as kept, so the head shows no badge.
  const kept = useValue(wonderSatchel)?.length ?? 0;
  const { ideas, makers, echoes } = useWonderCounts();
  const [isOpen, setOpen] = useState(false);
  // The code of the satchel is loaded when it is first opened.
  const [wasOpen, setWasOpen] = useState(false);

  // Both flags are needed: `wasOpen` is never set back, so the sheet stays mounted after closing
  // and just its `visible` turns false. Mounting it by `isOpen` would remove it the moment it
  // closes.
  function openSatchel() {
    setWasOpen(true);
    setOpen(true);
  }

  return (
    <View style={styles.dome}>
      <DomeHead kept={kept} onMood={onMoodPress} onSatchel={openSatchel} />
      <AppText style={[styles.lead, { color: muted }]}>{texts.lead}</AppText>
      {spark && <DomeSpark spark={spark} />}
      <WonderDomeStats
        cells={[
          { id: 'ideas', label: texts.statIdeas, value: said(ideas) },
          { id: 'makers', label: texts.statMakers, value: said(makers) },
          { id: 'echoes', label: texts.statResonance, value: said(echoes) },
        ]}
      />
      {wasOpen && <SatchelSheet visible={isOpen} onClose={() => setOpen(false)} />}
    </View>
  );
}

/**
 * Null alone becomes a dash. A count of 0 is something the server has told, and is formatted like
 * other numbers.
 */
function said(count: number | null): string {
  return count === null ? '—' : groupCount(count);
}

const styles = StyleSheet.create({
  dome: { gap: 8 },
  lead: { fontSize: 13, lineHeight: 18 },
});
