/*
 * Shows the channels besides the form, and the divider that sets them apart. The row looks up its
 * texts from the copy and leaves the drawing and the presses to AuthOauthButtons, while the parent
 * decides when the divider appears.
 */
import { StyleSheet, View } from 'react-native';
import type { AuthCopy } from '@/kernel/sign-in/api/auth-rules';
import type { AuthChannel, AuthChannelId } from '@/kernel/sign-in/provider/auth-channels';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { AuthOauthButtons } from './oauth-buttons';

interface AuthChannelRowProps {
  channels: readonly AuthChannel[];
  disabled: boolean;
  onPress: (id: AuthChannelId) => void;
  /** The channel whose sign-in runs. */
  pending: string | null;
  text: AuthCopy;
}

/** The other ways in, under the form. */
export function AuthChannelRow({ channels, text, ...buttons }: AuthChannelRowProps) {
  // With no channel offered the row renders nothing, rather than an empty block.
  if (channels.length === 0) return null;
  return (
    <AuthOauthButtons
      {...buttons}
      channels={channels}
      holdReason={text.holdSubmitting}
      labelFor={({ label }) => text[label]}
    />
  );
}

/** Between the form and the other ways in. */
export function OrDivider({ label }: { label: string }) {
  return (
    <View style={styles.divider}>
      <Hairline />
      <AppText size="caption" tone="muted">
        {label}
      </AppText>
      <Hairline />
    </View>
  );
}

function Hairline() {
  // One line stands on each side of the label, and flex: 1 shares the free width equally, which
  // keeps the label in the middle.
  const { border } = useColors();
  return <View aria-hidden style={[styles.hairline, { backgroundColor: border }]} />;
}

const styles = StyleSheet.create({
  divider: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  hairline: { flex: 1, height: 1 },
});
