/*
 * Shows the app's buttons side by side in their variants and states, on light and dark ground and
 * in a narrow column. All of them call the same `press`, and the counter on top tells how often it
 * ran. So a press that is lost, counted twice or let through by a disabled button can be read off
 * as a wrong number.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppCloseButton } from '@/kernel/ui/buttons/app-close-button';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { AppSendButton } from '@/kernel/ui/buttons/app-send-button';
import { PressArea } from '@/kernel/ui/buttons/press-area';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/**
 * Serves as the label that is read out and as the text that is seen, so the two can't drift apart.
 */
const CARD = 'A card that opens, with a button of its own beside it';
/**
 * `as const` keeps the literal types, which a plain array would widen to `string`. Each word is
 * also the row's key.
 */
const VARIANTS = ['primary', 'ghost', 'danger'] as const;

export function ButtonsGallery() {
  const card = cardLook(useColors(), useIsDark());
  const [presses, setPresses] = useState(0);
  // Counts from the latest value: two presses before the next render add 2, where `presses + 1`
  // would add 1.
  const press = () => setPresses((count) => count + 1);

  // Disabled and busy buttons get the live handler too, or the counter couldn't show whether they
  // hold a press back. The star lies on a card that can be pressed itself: a tap on it should add
  // 1, and 2 would mean that the card had counted it as well.
  return (
    <View style={styles.column}>
      <AppText tone="muted">{`Presses: ${presses}`}</AppText>
      {VARIANTS.map((variant) => (
        <View key={variant} style={styles.row}>
          <AppButton label={`Save ${variant}`} variant={variant} onPress={press} />
          <AppButton label="Disabled" variant={variant} onPress={press} disabled />
          <AppButton label="Busy" variant={variant} onPress={press} busy />
        </View>
      ))}
      <View style={styles.narrow}>
        <AppButton label="Benachrichtigungseinstellungen zurücksetzen" onPress={press} />
        <AppButton label="إعادة ضبط إعدادات الإشعارات" variant="ghost" onPress={press} />
      </View>
      <View style={styles.row}>
        <AppIconButton name="search" accessibilityLabel="Search" onPress={press} />
        <AppIconButton name="bell" accessibilityLabel="Alerts" onPress={press} dot />
        <AppIconButton name="bell" accessibilityLabel="Inbox" onPress={press} count={5} />
        <AppIconButton name="bell" accessibilityLabel="Messages" onPress={press} count={120} />
        <AppIconButton name="sliders" accessibilityLabel="Settings off" onPress={press} disabled />
        <AppIconButton name="refresh" accessibilityLabel="Refreshing" onPress={press} busy />
        <View style={styles.dark}>
          <AppIconButton
            name="palette"
            accessibilityLabel="Appearance"
            onPress={press}
            darkSurface
            count={2}
          />
        </View>
      </View>
      <View style={styles.row}>
        <AppCloseButton label="Close" onPress={press} />
        <AppCloseButton label="Close off" onPress={press} disabled />
        <AppSendButton label="Send" onPress={press} />
        <AppSendButton label="Sending" onPress={press} busy />
        <AppSendButton label="Send off" onPress={press} disabled />
        <AppSendButton label="Send voice" onPress={press} size={38} />
      </View>
      <PressArea
        label={CARD}
        onPress={press}
        style={[styles.card, card]}
        actions={<AppIconButton name="star" accessibilityLabel="Keep" onPress={press} />}
      >
        <AppText style={styles.words}>{CARD}</AppText>
      </PressArea>
    </View>
  );
}

/**
 * `narrow` makes the long German and Arabic labels run short of room. `dark` has a fixed colour
 * instead of one from the theme, so the button made for dark ground stands on it in a light app
 * too.
 */
const styles = StyleSheet.create({
  column: { gap: space.lg },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.lg },
  narrow: { width: 220, gap: space.md },
  dark: { padding: space.md, borderRadius: radius.md, backgroundColor: '#0A0B12' },
  card: { padding: space.md, borderRadius: radius.md },
  words: { flex: 1 },
});
