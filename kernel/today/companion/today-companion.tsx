/*
 * Stacks the messages with a button to the assistant, then a section on earning, and for guests a
 * health row. The session kind picks the frame around the messages and whether the health row
 * appears, and the wallet hook supplies the balance text. Presses go out through the assistant
 * host, openCompute or askAbout, and nothing is stored here.
 */
import { StyleSheet, View } from 'react-native';
import { getImHost } from '@/kernel/assistant/host/im-host';
import { useSession } from '@/kernel/hooks';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openCompute } from '@/kernel/surfaces/chrome/chrome-open';
import { askAbout } from '@/kernel/today/ask-about';
import { AppPromo } from '@/kernel/today/cards/promo-card';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { BESIDE_FLOATING } from '@/kernel/ui/layout/use-scroller';
import { AppMediaRow } from '@/kernel/ui/rows/app-media-row';
import { space } from '@/kernel/ui/theme/tokens';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { CompanionMessages } from './companion-messages';
import { AppStatBar } from './stat-bar';

/** The assistant's room: its latest word, and what else the user may turn to. */
export function TodayCompanion() {
  const { shell } = useTexts();
  const { today } = useTexts(TODAY_TEXTS);
  const isGuest = useSession().kind === 'guest';
  // Without a balance text the bar is left out, but the promo below it stays, so the section is
  // not empty while there is no figure.
  const { formattedBalance } = useWalletBalance();
  // One object feeds both the row and askAbout, so the question carries the same words the guest
  // pressed.
  const health = { title: today.healthFocus, body: today.healthBody };
  const talk = (
    <>
      <CompanionMessages />
      <View style={BESIDE_FLOATING}>
        <AppButton label={today.manage} onPress={() => getImHost().openAssistant()} />
      </View>
    </>
  );
  // The two frames are different element types in the same place. When a guest signs in, React
  // therefore mounts the messages anew, and state held inside them is lost.
  return (
    <View style={styles.room}>
      {isGuest ? (
        // Guests already see the greeting as a message, so it is not shown as a heading.
        <View style={styles.rows}>{talk}</View>
      ) : (
        <AppSection flush title={today.greetTitle} subtitle={today.greetBody}>
          {talk}
        </AppSection>
      )}
      <AppSection flush title={today.earnTitle} subtitle={today.earnSub}>
        {formattedBalance && (
          <AppStatBar
            label={shell.compute}
            value={formattedBalance}
            actionLabel={today.open}
            onPress={() => openCompute()}
          />
        )}
        <AppPromo title={today.earnToday} body={today.publishHint} onPress={() => openCompute()} />
      </AppSection>
      {isGuest && (
        <AppSection flush title={today.healthTitle}>
          <AppMediaRow
            title={health.title}
            subtitle={health.body}
            icon="heartPulse"
            onPress={() => askAbout(health)}
          />
        </AppSection>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ room: { gap: space.xl }, rows: { gap: space.sm } });
