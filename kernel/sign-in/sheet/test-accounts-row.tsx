/*
 * Lists the given accounts as tappable badges in a bordered box under a caption. A tap hands the
 * whole account record to the caller, which does the filling in. Nothing is remembered here, so no
 * badge stays marked as chosen.
 */
import { StyleSheet, View } from 'react-native';
import type { DevAccount } from '@/kernel/sign-in/dev-settings';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface TestAccountsRowProps {
  caption: string;
  /**
   * Usernames must differ within the list, as each one is the React key of its badge.
   */
  accounts: readonly DevAccount[];
  onPick: (account: DevAccount) => void;
}

/** Fills the form at a tap. Only development builds list accounts. */
export function TestAccountsRow({ caption, accounts, onPick }: TestAccountsRowProps) {
  const { accent, border } = useColors();
  // This exit has to stay below the colour hook: React needs the same hooks on every render, also
  // when the list goes from empty to filled.
  if (accounts.length === 0) return null;
  return (
    <View style={[styles.box, { borderColor: border }]}>
      <AppText size="caption" tone="muted">
        {caption}
      </AppText>
      <View style={styles.row}>
        {accounts.map((account, index) => {
          // Numbers count from 1 in list order, so a first account "ana" gives "Account 1 (ana)".
          // The same text is shown and read out.
          const label = `Account ${index + 1} (${account.username})`;
          return (
            <Touchable
              key={account.username}
              label={label}
              feedback="none"
              onPress={() => onPick(account)}
              style={[styles.badge, { backgroundColor: colorAlpha(accent, 0.12) }]}
              pressedStyle={styles.pressed}
            >
              <AppText size="caption" tone="accent" selectable={false} style={styles.label}>
                {label}
              </AppText>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: space.sm, padding: space.md, borderWidth: 1, borderRadius: radius.sm },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.sm, rowGap: space.md },
  badge: {
    minHeight: 28,
    justifyContent: 'center',
    paddingHorizontal: space.md,
    borderRadius: radius.pill,
  },
  label: { fontWeight: '700' },
  pressed: { opacity: 0.7 },
});
