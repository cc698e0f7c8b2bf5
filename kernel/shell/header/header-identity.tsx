import { StyleSheet, View } from 'react-native';
import { useAppChannel, useSession } from '@/kernel/hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useModuleOn } from '@/kernel/modules/module-gate';
import { useOnWonder } from '@/kernel/nav/use-tab-path';
import { accountView } from '@/kernel/profile/account-view';
import { useLiveProfile } from '@/kernel/profile/live-profile';
import { openProfile } from '@/kernel/surfaces/chrome/chrome-sheets';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { ComputeChip } from './compute-chip';
import { HeaderAvatar } from './header-avatar';
import { IdentityHit, UPPER_LINE } from './identity-hit';
import { TierChip } from './tier-chip';

/** Who the user is and what the account holds; each piece leads to the sheet that manages it. */
export function KernelHeaderIdentity() {
  const copy = useTexts();
  const colors = useColors();
  const onWonder = useOnWonder();
  const isDark = useIsDark() || onWonder;
  const { name, avatarUrl } = accountView(copy, useLiveProfile(), useSession());
  const tierOffered = useModuleOn('vip.tier');
  const showsTier = useAppChannel() === 'dev' || tierOffered;
  return (
    <View style={styles.row}>
      <IdentityHit muted label={name} onPress={() => openProfile()}>
        <HeaderAvatar name={name} uri={avatarUrl} dark={isDark} />
      </IdentityHit>
      <View style={styles.column}>
        <View style={styles.nameLine}>
          <IdentityHit
            label={`${name}, ${copy.shell.profileA11y}`}
            onPress={() => openProfile()}
            hitSlop={UPPER_LINE}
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
          {showsTier && <TierChip dark={isDark} />}
        </View>
        <ComputeChip dark={isDark} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 10 },
  column: { flex: 1, minWidth: 0, alignItems: 'flex-start', gap: 2 },
  nameLine: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  // Only the name gives way: the chip beside it is short in every language.
  name: { flexShrink: 1 },
  nameText: { fontSize: 14, fontWeight: '800', letterSpacing: -0.3, userSelect: 'none' },
});
