/*
 * Draws the line above the notes: a pill with the status and the count, which asks for a fresh
 * read when pressed, and a button that opens the assistant. The parent owns the refresh and passes
 * its progress down, so nothing is remembered here. The assistant's host is looked up at the
 * moment of the press, not while rendering.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { getImHost } from '@/kernel/assistant/host/im-host';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { ModuleGate } from '@/kernel/modules/module-gate';
import { TODAY_ACCENT } from '@/kernel/today/room-table';
import { PillButton } from '@/kernel/ui/buttons/pill-button';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface TodayNotesHeadProps {
  noteCount: number;
  /**
   * Swaps the dot for a spinner and marks the pill as busy. The parent has to set it back, since
   * the pill has no end of its own for a refresh.
   */
  isRefreshing: boolean;
  onRefresh: () => void;
}

/**
 * Read once when the module loads, unlike the border and text colours, which come from the theme
 * on each render.
 */
const PINK = TODAY_ACCENT.notes;

/** How many there are, and the way to the assistant. The room's own name stands above it. */
export function TodayNotesHead({ noteCount, isRefreshing, onRefresh }: TodayNotesHeadProps) {
  const { today } = useTexts(TODAY_TEXTS);
  const { border, surfaceMuted, textMuted } = useColors();
  // Zero becomes null and is filtered out, so an empty list shows the status alone and not "· 0".
  // With 12 notes the status is followed by " · 12".
  const status = [today.hubStatus, noteCount || null].filter(Boolean).join(' · ');
  return (
    <View style={styles.head}>
      <Touchable
        label={`${status} · ${today.refreshed}`}
        busy={isRefreshing}
        onPress={onRefresh}
        style={[
          styles.pill,
          { borderColor: border, backgroundColor: colorAlpha(surfaceMuted, 0.8) },
        ]}
      >
        {isRefreshing ? (
          <ActivityIndicator size={10} color={PINK} />
        ) : (
          <View style={[styles.dot, { backgroundColor: PINK }]} />
        )}
        <AppText size="caption" tone="muted" numberOfLines={1} selectable={false}>
          {status}
        </AppText>
        <AppIcon name="refresh" size={11} color={textMuted} />
      </Touchable>
      <ModuleGate id="today.knowledgeHub">
        <PillButton
          icon="chat"
          label={today.hubOpen}
          style={styles.hub}
          onPress={() => getImHost().openAssistant()}
        />
      </ModuleGate>
    </View>
  );
}

/**
 * The automatic start margin pushes the assistant button to the far end of the row. The pill may
 * shrink, which cuts its single line of text, and the row may wrap when both do not fit.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.sm },
  pill: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  dot: { width: 6, height: 6, borderRadius: radius.pill },
  hub: { marginStart: 'auto' },
});
