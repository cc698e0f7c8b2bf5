import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { PressArea } from '@/kernel/ui/buttons/press-area';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface HitRowProps {
  icon?: AppIconName;
  /** Without one the icon has the accent colour. */
  tint?: string;
  /** In place of the icon. */
  picture?: ReactNode;
  title: string;
  body?: string;
  /** What it is, in a few words. */
  notes?: readonly (string | undefined)[];
  /** Where the row leads, when that is not the thing itself. */
  go?: string;
  onPress: () => void;
  /** What it opens is being fetched. */
  busy?: boolean;
  /** The row's own buttons, in place of the sign that it leads somewhere. */
  actions?: ReactNode;
}

/** Something that was found, whatever it is. */
export function HitRow({
  icon = 'stack',
  tint,
  picture,
  title,
  body,
  notes = [],
  go,
  onPress,
  busy = false,
  actions,
}: HitRowProps) {
  const colors = useColors();
  const isDark = useIsDark();
  const note = notes.filter(Boolean).join(' · ');
  return (
    <PressArea
      label={title}
      onPress={onPress}
      busy={busy}
      actions={actions}
      style={[styles.card, cardLook(colors, isDark), actions != null && styles.withActions]}
      areaStyle={styles.area}
    >
      {picture ?? <IconDisc icon={icon} tint={tint} />}
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
        {body ? (
          <AppText size="caption" tone="muted" numberOfLines={1}>
            {body}
          </AppText>
        ) : null}
        {note || go ? (
          <View style={styles.line}>
            <AppText size="caption" tone="muted" numberOfLines={1} style={styles.note}>
              {note}
            </AppText>
            {go && (
              <AppText size="caption" tone="accent" numberOfLines={1} style={styles.go}>
                {go}
              </AppText>
            )}
          </View>
        ) : null}
      </View>
      {busy && <ActivityIndicator size={12} color={colors.accent} />}
      {!busy && actions == null && (
        <AppIcon name="chevronRight" weight="line" size={11} color={colors.textMuted} />
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: radius.md },
  withActions: { paddingEnd: space.md },
  area: { gap: space.md, padding: space.md },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontWeight: '700' },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  note: { flex: 1, minWidth: 0 },
  go: { flexShrink: 0, maxWidth: '70%', fontWeight: '700' },
});
