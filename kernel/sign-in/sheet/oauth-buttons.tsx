/*
 * Draws the sign-in channels as a centred row of round icon buttons. The row works out the label
 * and the busy state for each channel, and hands the same hold state and press handler to them
 * all. A press only reports the channel's id: the caller runs the attempt and answers through the
 * props.
 */
import { StyleSheet, View } from 'react-native';
import type { AuthChannel, AuthChannelId } from '@/kernel/sign-in/provider/auth-channels';
import { BusyLine } from '@/kernel/ui/buttons/busy-line';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { BrandGlyph } from './brand-glyph';

interface AuthOauthButtonsProps {
  channels: readonly AuthChannel[];
  disabled: boolean;
  /** Says why a button does not answer. */
  holdReason: string;
  labelFor: (channel: AuthChannel) => string;
  onPress: (id: AuthChannelId) => void;
  /**
   * Compared with each channel's id; null leaves every chip idle.
   */
  pending: string | null;
}

/**
 * What is not taken out by name here goes to each chip through the rest object, so a prop added to
 * the row reaches the chips too.
 */
export function AuthOauthButtons({
  channels,
  labelFor,
  pending,
  ...shared
}: AuthOauthButtonsProps) {
  if (channels.length === 0) return null;
  return (
    <View style={styles.row}>
      {channels.map((channel) => (
        <OauthChip
          key={channel.id}
          {...shared}
          id={channel.id}
          icon={channel.icon}
          label={labelFor(channel)}
          busy={pending === channel.id}
        />
      ))}
    </View>
  );
}

interface OauthChipProps {
  id: AuthChannelId;
  icon: AuthChannelId;
  label: string;
  busy: boolean;
  disabled: boolean;
  holdReason: string;
  onPress: (id: AuthChannelId) => void;
}

export function OauthChip({
  id,
  icon,
  label,
  busy,
  disabled,
  holdReason,
  onPress,
}: OauthChipProps) {
  const { border, surfaceMuted, text } = useColors();
  // The chip shows only a glyph, so the words go to the label. A held chip reads like "Google,
  // Please wait"; the chip that is busy itself leaves the reason out.
  const reading = disabled && !busy ? `${label}, ${holdReason}` : label;
  return (
    <Touchable
      label={reading}
      busy={busy}
      disabled={disabled}
      feedback="none"
      onPress={() => onPress(id)}
      style={[
        styles.chip,
        { borderColor: border, backgroundColor: surfaceMuted },
        disabled && styles.off,
      ]}
    >
      <BrandGlyph name={icon} size={18} color={text} />
      {busy && <BusyLine color={text} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: space.lg },
  chip: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  off: { opacity: 0.4 },
});
