import { StyleSheet, View } from 'react-native';
import { space } from '@/kernel/ui/theme/tokens';
import type { BlockContext } from './block-context';
import { getBlockRenderer } from './block-registry';
import { keyed } from './keyed';
import { parseImPayload } from './parse-im-payload';

interface ImSurfaceHostProps {
  /** The text of a message. */
  payload: string;
  /** Without it nothing in the message can be answered. */
  ctx?: BlockContext;
}

/** A message of the assistant, block by block. */
export function ImSurfaceHost({ payload, ctx }: ImSurfaceHostProps) {
  const blocks = parseImPayload(payload);
  return (
    <View style={styles.column}>
      {keyed(blocks).map(({ key, item: block }) => {
        const Block = getBlockRenderer(block.type);
        return Block && <Block key={`${block.type}-${key}`} block={block} ctx={ctx} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: space.sm } });
