/*
 * A small text button in the muted colour of the skin, with an optional chevron before its label,
 * which leaves the effect of a press to the caller.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';

interface FooterLinkProps {
  label: string;
  onPress: () => void;
  /** Shows an arrow, for a link that leads back. */
  icon?: boolean;
}

export function FooterLink({ label, onPress, icon = false }: FooterLinkProps) {
  // Label and chevron share this one colour, so they read as a single quiet link.
  const { muted } = useWonderSkin();
  return (
    <Touchable label={label} onPress={onPress} style={styles.link}>
      {icon && <AppIcon name="chevronLeft" weight="line" size={11} color={muted} />}
      <AppText selectable={false} style={[styles.label, { color: muted }]}>
        {label}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { fontSize: 12, fontWeight: '700' },
});
