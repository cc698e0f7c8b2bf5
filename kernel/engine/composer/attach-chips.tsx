/*
 * Shows the attachments of a draft as a wrapping row of chips. The list belongs to the caller: a
 * press only reports the item, and the chip goes when the caller passes a list without it.
 */
import { StyleSheet, View } from 'react-native';
import type { EngineAttachment } from '@/kernel/engine/draft/engine-prompt';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppImage } from '@/kernel/ui/images/app-image';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/**
 * Keyed by how the item was added, not by its file type, so a PDF chosen through "attach" shows
 * the clip.
 */
const ICONS = { attach: 'clip', gallery: 'photo', camera: 'camera' } as const;

interface EngineAttachSlotProps {
  items: readonly EngineAttachment[];
  onRemove: (item: EngineAttachment) => void;
}

/**
 * The whole chip is the remove button, not just the cross, which is why its label speaks of
 * removing the named item. A thumbnail needs both an address and an image type; an image without
 * an address falls back to the icon of its kind.
 */
export function EngineAttachSlot({ items, onRemove }: EngineAttachSlotProps) {
  const { removeAttachment } = useTexts(HOME_TEXTS);
  const { border, surfaceMuted, textMuted } = useColors();
  // This return has to stay below the hooks, which must run in the same order on every render,
  // even with no items.
  if (items.length === 0) return null;
  return (
    <View style={styles.row}>
      {items.map((item) => (
        <Touchable
          key={item.id}
          label={removeAttachment(item.name)}
          onPress={() => onRemove(item)}
          style={[styles.chip, { borderColor: border, backgroundColor: surfaceMuted }]}
        >
          {item.uri && item.mime.startsWith('image/') ? (
            <AppImage uri={item.uri} width={18} height={18} radius={4} />
          ) : (
            <AppIcon name={ICONS[item.kind]} size={12} color={textMuted} />
          )}
          <AppText size="caption" numberOfLines={1} selectable={false} style={styles.name}>
            {item.name}
          </AppText>
          <AppIcon name="close" size={10} color={textMuted} />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * A chip is at most 168 wide. The name may shrink within that, so a long one is cut to a single
 * line and leaves room for the cross.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: 168,
    minHeight: 30,
    paddingHorizontal: space.sm,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  name: { flexShrink: 1 },
});
