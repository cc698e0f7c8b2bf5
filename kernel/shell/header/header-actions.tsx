/*
 * Draws the header's icon buttons for appearance, search, inbox and settings, each opening its own
 * surface. `useOnWonder` tells whether they stand on a dark ground, and that one answer is handed
 * to all four. Search alone is wrapped in a `ModuleGate`.
 */
import { StyleSheet, View } from 'react-native';
import { INBOX_TEXTS } from '@/kernel/i18n/english/inbox';
import { useTexts } from '@/kernel/i18n/use-texts';
import { inboxEntryReading } from '@/kernel/inbox/inbox-entry-reading';
import { useInboxUnread } from '@/kernel/inbox/inbox-unread';
import { ModuleGate } from '@/kernel/modules/module-gate';
import { useOnWonder } from '@/kernel/nav/use-tab-path';
import { openAppearance, openInbox, openSettings } from '@/kernel/surfaces/chrome/chrome-sheets';
import { openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { accentInk } from '@/kernel/ui/theme/ink';
import { rose } from '@/kernel/ui/theme/palette';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';

export function KernelHeaderActions() {
  const { settings, search, shell } = useTexts();
  const inbox = useTexts(INBOX_TEXTS);
  // Worked out even where the fixed colour replaces it below, because hooks must run in the same
  // order on every render.
  const accent = accentInk(useColors(), useIsDark());
  const darkSurface = useOnWonder();
  // Null is not zero: for null the bell is given a dot, for a number the count.
  const unread = useInboxUnread();
  // The arrows keep the press event from being passed to the open functions as an argument. The
  // bell's label is built from the same `unread` as its badge, so what is read out and what is
  // seen agree.
  return (
    <View style={styles.row}>
      <AppIconButton
        name="palette"
        accessibilityLabel={settings.appearance}
        color={darkSurface ? '#818CF8' : accent}
        darkSurface={darkSurface}
        onPress={() => openAppearance()}
      />
      <ModuleGate id="shell.search">
        <AppIconButton
          name="search"
          accessibilityLabel={search.title}
          darkSurface={darkSurface}
          onPress={() => openSearch()}
        />
      </ModuleGate>
      <AppIconButton
        name="bell"
        accessibilityLabel={inboxEntryReading(inbox, shell.notif, unread)}
        count={unread}
        dot={unread === null}
        dotColor={rose}
        darkSurface={darkSurface}
        onPress={() => openInbox()}
      />
      <AppIconButton
        name="sliders"
        accessibilityLabel={settings.title}
        darkSurface={darkSurface}
        onPress={() => openSettings()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: 6 },
});
