/*
 * Shows one list component with seven kinds of data, picked on a rail in the list's own header.
 * Two examples share an array held in state, four read fixed results, and one gets its rows page
 * by page from a hook that imitates a slow source with timers. The chosen example also decides how
 * a row is drawn and how many columns there are. All rows are made up in code, and their ids come
 * from their numbers.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppFeedCard } from '@/kernel/ui/feed/app-feed-card';
import { AppList } from '@/kernel/ui/lists/app-list';
import type { Paging } from '@/kernel/ui/lists/list-end';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { AppTile } from '@/kernel/ui/shelves/app-tile';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { cover } from './covers';

const nothing = () => {};
const MADE_AT = Date.UTC(2026, 0, 5, 9, 30);
const KINDS = ['music', 'coding', 'video', 'analysis', 'image'];
const PAGE = 4;
const WAIT_MS = 700;

/**
 * Numbers can be zero or negative, as rows are also added on top. The remainder keeps the sign, so
 * -2 % 5 is -2 and would find no kind; with the absolute value it is 2, which gives "video".
 */
const card = (number: number) => ({
  id: `card-${number}`,
  title: `Card ${number}`,
  kind: KINDS[Math.abs(number) % KINDS.length],
  cover: cover(`many-${number}.png`),
});
const cards = (from: number, count: number) =>
  Array.from({ length: count }, (_, at) => card(from + at));
const THOUSAND = cards(1, 1000);

const EXAMPLES = [
  { id: 'thousand', label: '1,000 rows' },
  { id: 'tall', label: 'Tall rows' },
  { id: 'tiles', label: 'Tiles' },
  { id: 'pages', label: 'Page by page' },
  { id: 'reading', label: 'First read' },
  { id: 'failed', label: 'Failed read' },
  { id: 'empty', label: 'Empty' },
] as const;
type Example = (typeof EXAMPLES)[number]['id'];

/**
 * Null means there are no rows to speak of yet, while an empty array means the read succeeded and
 * found none. Examples not named here take their rows from state or from the pages.
 */
const READS = {
  tall: { rows: cards(1, 3000), reading: false },
  reading: { rows: null, reading: true },
  failed: { rows: null, reading: false, failure: 'offline' },
  empty: { rows: [], reading: false },
};

/** A long list scrolls the screen by itself, so the page's head comes in with it. */
export function ListsGallery({ head }: { head: ReactElement }) {
  const [example, setExample] = useState<Example>('thousand');
  // Shared by the examples "thousand" and "tiles", so rows added on top in one are there in the
  // other too.
  const [rows, setRows] = useState(THOUSAND);
  const pages = usePages();
  const isTiles = example === 'tiles';
  // For "pages" this gives the shared rows as well, but the list is then handed the result of the
  // hook instead.
  const read = example in READS ? READS[example as keyof typeof READS] : { rows };
  // Counts downwards from what is already there, so ids never repeat: with 1000 rows it starts at
  // 1 - 0 - 3 = -2 and adds -2, -1 and 0; with 1003 it starts at -5.
  const tops = () => setRows([...cards(1 - (rows.length - 1000) - 3, 3), ...rows]);
  // The key mounts a new list for each example, so no scroll position or measured row carries
  // over. The state above lives outside the list and survives the change.
  return (
    <AppList
      key={example}
      {...(example === 'pages' ? pages : read)}
      onRetry={() => new Promise((resolve) => setTimeout(resolve, WAIT_MS))}
      rowKey={({ id }) => id}
      renderRow={({ id, ...row }, index) =>
        example === 'tall' ? (
          <AppText style={styles.tall}>{row.title}</AppText>
        ) : isTiles ? (
          <AppTile id={id} title={row.title} body="One of many" hint="App" onPress={nothing} />
        ) : (
          <AppFeedCard
            {...row}
            index={index}
            body="One of many, with two lines of words below its title, so that it is as high as most"
            tag="Image"
            createdAt={MADE_AT}
            onPress={nothing}
          />
        )
      }
      columns={isTiles ? 3 : 1}
      tab="index"
      contentContainerStyle={styles.rows}
      header={
        <View style={styles.head}>
          {head}
          <AppFilterRail label="Example" options={EXAMPLES} value={example} onChange={setExample} />
          <AppButton
            variant="ghost"
            label="Three more on top, in a while"
            onPress={() => setTimeout(tops, 2000)}
          />
        </View>
      }
    />
  );
}

/** The third page fails once. */
function usePages() {
  const [rows, setRows] = useState(() => cards(1, PAGE));
  const [paging, setPaging] = useState<Paging | null>(null);
  // Uses the rows and paging of the render it was made in, so the check inside the timer still
  // sees the state from before "reading" was set.
  const onEndReached = () => {
    setPaging('reading');
    setTimeout(() => {
      // At eight rows the first call ends here without adding any. A later call made after that
      // render sees "failed", passes the check and brings the count to twelve.
      if (rows.length === 2 * PAGE && paging !== 'failed') {
        setPaging('failed');
        return;
      }
      // Goes on from the count so far: four rows are followed by cards 5 to 8.
      const next = [...rows, ...cards(rows.length + 1, PAGE)];
      setRows(next);
      // Null leaves room for another page, and "done" comes with the tenth, at 40 rows.
      setPaging(next.length < 10 * PAGE ? null : 'done');
    }, WAIT_MS);
  };
  return { rows, paging, onEndReached };
}

const styles = StyleSheet.create({
  tall: { height: 380 },
  rows: { paddingTop: space.lg, paddingHorizontal: space.lg },
  head: { gap: space.lg },
});
