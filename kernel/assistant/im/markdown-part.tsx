/*
 * Draws one part of a reply: its text is read into entries, and the kind of each entry picks the
 * view. Headings and paragraphs go through the same line view, which cuts them into words and
 * gives each piece its look. Keys come from the place in the list, so what is already drawn keeps
 * its identity while text is added at the end.
 */
import { StyleSheet, View } from 'react-native';
import { AppText, type TextSize } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { font, space } from '@/kernel/ui/theme/tokens';
import { keyed } from './keyed';
import { type MarkdownEntry, markdownEntries, wordsOf } from './markdown-lines';
import { MarkdownTable } from './markdown-table';
import { SidewaysPanel } from './sideways-panel';

/** Drawn anew only when its own text changes, however long the reply around it is. */
export function MarkdownPart({ text }: { text: string }) {
  // Keep the fragment: without it the React Compiler doesn't recognize this as a component, and would not cache
  // anything.
  return (
    <>
      {keyed(markdownEntries(text)).map(({ key, item }) => (
        <Entry key={key} entry={item} />
      ))}
    </>
  );
}

function Entry({ entry }: { entry: MarkdownEntry }) {
  switch (entry.kind) {
    case 'gap':
      // A part ends with the blank line that closed it, so this is also what keeps two parts of a
      // reply apart.
      return <View style={styles.gap} />;
    case 'rule':
      return <Rule />;
    case 'code':
      return <CodeLines text={entry.text} />;
    case 'table':
      return <MarkdownTable rows={entry.rows} />;
    case 'heading':
      // Levels 2 and 3 look the same: body size, told from a paragraph by their weight alone.
      return <Line text={entry.text} size={entry.level === 1 ? 'heading' : 'body'} bold />;
    default:
      return <Line text={entry.text} />;
  }
}

function Rule() {
  // The colour is read while drawing, because the style sheet is built once and can't follow a
  // change of theme.
  return <View style={[styles.rule, { backgroundColor: useColors().border }]} />;
}

interface LineProps {
  text: string;
  size?: TextSize;
  bold?: boolean;
}

/**
 * The outer text makes the line one selectable whole, and the pieces inside only change its look.
 * Inline code gets a non-breaking space on both sides, so its background reaches past the letters.
 * In a heading it is bold as well, but keeps the caption size.
 */
function Line({ text, size = 'body', bold = false }: LineProps) {
  const { textMuted } = useColors();
  return (
    <AppText selectable size={size} style={bold && styles.bold}>
      {keyed(wordsOf(text)).map(({ key, item: { text: words, look } }) => (
        <AppText
          key={key}
          size={look === 'code' ? 'caption' : size}
          style={[
            (bold || look === 'bold') && styles.bold,
            look === 'italic' && styles.italic,
            look === 'code' && [styles.code, { backgroundColor: colorAlpha(textMuted, 0.16) }],
          ]}
        >
          {look === 'code' ? `\u00a0${words}\u00a0` : words}
        </AppText>
      ))}
    </AppText>
  );
}

/**
 * The lines stay together in one text, so their breaks and indents show as written.
 */
function CodeLines({ text }: { text: string }) {
  return (
    <SidewaysPanel>
      <AppText selectable size="caption" style={styles.codeLines}>
        {text}
      </AppText>
    </SidewaysPanel>
  );
}

const styles = StyleSheet.create({
  gap: { height: space.xs },
  rule: { height: StyleSheet.hairlineWidth, marginVertical: space.xs },
  bold: { fontWeight: '700' },
  italic: { fontStyle: 'italic' },
  code: { borderRadius: 4, fontFamily: 'monospace' },
  // A browser would break these lines. And code is written from left to right in every language.
  codeLines: {
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    fontFamily: 'monospace',
    fontSize: font.caption,
    lineHeight: 18,
    textAlign: 'left',
  },
});
