/*
 * Shows the satchel in a bottom sheet, with a filter by category and buttons to release, copy, ask
 * about or resume an idea. The list reads the satchel's signal, so a release or its undo shows up
 * without any reload here. Everything else, such as the categories on offer, their counts and the
 * visible rows, is worked out from those rows on each render; only the wanted filter is state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import { AppChip } from '@/kernel/ui/controls/app-chip';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { AppList } from '@/kernel/ui/lists/app-list';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { copyAndTell } from '@/kernel/ui/share/copy-and-tell';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { space } from '@/kernel/ui/theme/tokens';
import { runSparkRoute } from '@/kernel/wonder/sparks/card/spark-routes';
import { getSparkCategoryMeta } from '@/kernel/wonder/sparks/category-look';
import { wonderSatchel } from '@/kernel/wonder/sparks/satchel';
import { wonderNav } from '@/kernel/wonder/wonder-nav';
import { releaseSparks } from './release-sparks';
import { SatchelCard } from './satchel-card';

interface WonderSatchelSheetProps {
  visible: boolean;
  onClose: () => void;
}

/** The ideas that the user has kept. */
export function WonderSatchelSheet({ visible, onClose }: WonderSatchelSheetProps) {
  const { satchel: texts } = useTexts(WONDER_PLAY_TEXTS);
  return (
    <AppBottomSheet
      visible={visible}
      title={texts.title}
      subtitle={texts.subtitle}
      onClose={onClose}
    >
      <SatchelList onLeave={onClose} />
    </AppBottomSheet>
  );
}

type Filter = CreateCategory | 'all';

/**
 * `onLeave` closes the sheet, and is needed for the actions that open another screen. Copying and
 * releasing leave the sheet open.
 */
function SatchelList({ onLeave }: { onLeave: () => void }) {
  const { satchel: texts } = useTexts(WONDER_PLAY_TEXTS);
  const locale = useLocale();
  // Without a value until the satchel has been read, hence the checks below.
  const rows = useValue(wonderSatchel);
  const [wanted, setWanted] = useState<Filter>('all');

  // A set keeps the order of first appearance, so the categories follow the rows: music, notes,
  // music gives music, notes.
  const held = [...new Set((rows ?? []).map(({ category }) => category))];
  // When the last idea of the wanted category is released, the list falls back to all instead of
  // standing empty. `wanted` itself is kept, so with 'music' chosen, undoing that release brings
  // the music filter back.
  const filter = held.some((category) => category === wanted) ? wanted : 'all';
  // Stays null while there are no rows to read, which is not the same as an empty list. The button
  // that releases all gets this filtered list, so it leaves the other categories alone.
  const listed = rows?.filter(({ category }) => filter === 'all' || category === filter) ?? null;
  // Counts over all rows, not the listed ones, so that the numbers stay the same whichever filter
  // is on.
  const countOf = (category: CreateCategory) =>
    rows?.filter((row) => row.category === category).length;
  const options = [
    { id: 'all' as Filter, label: texts.all, count: rows?.length },
    ...held.map((id) => ({
      id,
      label: getSparkCategoryMeta(id, locale).label,
      count: countOf(id),
    })),
  ];

  /** Closes the sheet first. Otherwise the next screen would have to do it. */
  function leaveFor(go: () => void) {
    onLeave();
    go();
  }

  return (
    <AppList
      rows={listed}
      rowKey={({ id }) => id}
      gap={space.md}
      footer={null}
      header={
        listed && listed.length > 0 ? (
          <View style={styles.head}>
            <View style={styles.rail}>
              <AppFilterRail
                label={texts.title}
                options={options}
                value={filter}
                onChange={setWanted}
                sheetKeys
              />
            </View>
            {listed.length > 1 && (
              <AppChip label={texts.releaseAll} onPress={() => void releaseSparks(listed)} />
            )}
          </View>
        ) : null
      }
      empty={
        <SignedEmpty
          icon="bookmark"
          title={texts.emptyTitle}
          body={texts.emptyBody}
          actionLabel={texts.emptyAction}
          onAction={() => leaveFor(() => wonderNav().openLab())}
        />
      }
      renderRow={(spark) => (
        <SatchelCard
          spark={spark}
          onCopy={() => void copyAndTell(spark.prompt, texts.copied)}
          onRelease={() => void releaseSparks([spark])}
          onAsk={() => leaveFor(() => wonderNav().openAssistant(spark.prompt))}
          onResume={() => leaveFor(() => runSparkRoute(spark))}
        />
      )}
    />
  );
}

/**
 * The rail takes the width that the chip leaves, and may shrink below its content.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  rail: { flex: 1, minWidth: 0 },
});
