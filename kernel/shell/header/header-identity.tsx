import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useOnWonder } from '@/kernel/nav/use-tab-path';
import { useAccountView } from '@/kernel/profile/use-account-view';
import { openProfile } from '@/kernel/surfaces/chrome/chrome-sheets';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { HeaderAvatar } from './header-avatar';
import { HeaderChips } from './header-chips';
import { IdentityHit } from './identity-hit';

/** Who the user is and what the account holds; each piece leads to the sheet that manages it. */
export function KernelHeaderIdentity() {
  const { shell } = useTexts();
  const colors = useColors();
  const onWonder = useOnWonder();
  const isDark = useIsDark() || onWonder;
  const { name, avatarUrl } = useAccountView();
  return (
    <View style={styles.row}>
      <IdentityHit muted label={name} onPress={() => openProfile()}>
        <HeaderAvatar name={name} uri={avatarUrl} dark={isDark} />
      </IdentityHit>
      <View style={styles.column}>
        <IdentityHit
          label={`${name}, ${shell.profileA11y}`}
          onPress={() => openProfile()}
          style={styles.name}
        >
          <AppText
            numberOfLines={1}
            maxFontSizeMultiplier={1.2}
            style={[styles.nameText, { color: isDark ? '#F8FAFC' : colors.text }]}
          >
            {name}
          </AppText>
        </IdentityHit>
        <HeaderChips dark={isDark} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Never so narrow that the figure would not fit.
  row: { flex: 1, minWidth: 126, flexDirection: 'row', alignItems: 'center', gap: 10 },
  // From the upper edge of the header, so that the name can be hit.
  column: { flex: 1, minWidth: 0, marginTop: -space.sm, gap: 2, alignItems: 'flex-start' },
  // Lower than a finger needs: the avatar beside it leads to the same sheet, and the chips need their height.
  name: { maxWidth: '100%', minHeight: 28, justifyContent: 'flex-end' },
  nameText: { fontSize: 14, fontWeight: '800', letterSpacing: -0.3, userSelect: 'none' },
});
