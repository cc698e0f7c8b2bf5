import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { keyed } from './keyed';
import { wordsOf } from './markdown-lines';
import { SidewaysPanel } from './sideways-panel';

/** Scrolls sideways by itself. Its first row is the head. */
export function MarkdownTable({ rows }: { rows: readonly string[][] }) {
  const { border } = useColors();
  const { fontScale } = useWindowDimensions();
  const widths = columnWidths(rows).map((width) => width * fontScale);
  return (
    <SidewaysPanel>
      <View>
        {keyed(rows).map(({ key, item: cells }, row) => (
          <View key={key} style={[styles.row, row > 0 && [styles.line, { borderColor: border }]]}>
            {keyed(widths).map(({ key: column, item: width }, at) => (
              <Cell key={column} text={cells[at] ?? ''} width={width} isHead={row === 0} />
            ))}
          </View>
        ))}
      </View>
    </SidewaysPanel>
  );
}

interface CellProps {
  text: string;
  width: number;
  isHead: boolean;
}

/** While a table is being written only its new cells are drawn. */
function Cell({ text, width, isHead }: CellProps) {
  return (
    <AppText selectable size="caption" style={[styles.cell, { width }, isHead && styles.head]}>
      {wordsOf(text)
        .map((words) => words.text)
        .join('')}
    </AppText>
  );
}

const LETTER = 7;
const NARROWEST = 48;
const WIDEST = 200;

/** As wide as the longest cell needs, up to where it had better wrap. */
function columnWidths(rows: readonly string[][]): number[] {
  return (rows[0] ?? []).map((_, at) => {
    const longest = Math.max(...rows.map((cells) => widthOf(cells[at] ?? '')));
    return Math.min(WIDEST, Math.max(NARROWEST, longest)) + 2 * space.sm;
  });
}

/** A sign of Chinese, Japanese or Korean takes the room of two letters. */
function widthOf(text: string): number {
  const wide = text.match(/[\u1100-\u11ff\u2e80-\ud7ff\uf900-\ufaff\uff00-\uff60]/g)?.length ?? 0;
  return (text.length + wide) * LETTER;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  line: { borderTopWidth: 1 },
  cell: { paddingHorizontal: space.sm, paddingVertical: 6 },
  head: { fontWeight: '700' },
});
