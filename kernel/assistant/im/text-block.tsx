/*
 * Draws a markdown text block as a column, with one element for each part that the markdown is
 * split into.
 */
import { StyleSheet, View } from 'react-native';
import { space } from '@/kernel/ui/theme/tokens';
import type { BlockView } from './block-context';
import { keyed } from './keyed';
import { markdownParts } from './markdown-lines';
import { MarkdownPart } from './markdown-part';

export const TextBlockView: BlockView = ({ block }) => {
  // Text of nothing but spaces draws nothing at all, rather than an empty column.
  if (block.type !== 'text' || block.markdown.trim() === '') return null;
  return (
    <View style={styles.column}>
      {keyed(markdownParts(block.markdown)).map(({ key, item }) => (
        <MarkdownPart key={key} text={item} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ column: { gap: space.xs } });
