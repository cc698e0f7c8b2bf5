/*
 * Draws the checkout's notice and, beneath it, a wrapping row with the store actions and the two
 * legal links. The component decides nothing about the store itself: the flags come from its
 * parent, while the legal links show in every case. While a payment settles, the whole row is
 * dimmed and each entry in it is disabled; the notice stays as it is.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getAppEnv } from '@/kernel/env/app-env';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { useTexts } from '@/kernel/i18n/use-texts';
import { ManageSubscriptionAction } from '@/kernel/payments/membership/manage-subscription';
import { CheckoutRestoreAction } from '@/kernel/payments/restore/restore-action';
import { openLegalPage } from '@/kernel/surfaces/links/legal-link';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

interface CheckoutFooterProps {
  notice: string;
  /** A payment runs. */
  settling: boolean;
  showStoreActions: boolean;
  /**
   * Counts only together with showStoreActions: when that is false, true here still shows nothing.
   */
  showManage: boolean;
}

/** The small print, and what one has bought before. */
export function CheckoutFooter({
  notice,
  settling,
  showStoreActions,
  showManage,
}: CheckoutFooterProps) {
  const { settings } = useTexts();
  // The function itself is passed as the initial state, so React calls it on mounting and both
  // addresses stay the same until the footer is mounted anew.
  const [{ privacyUrl, termsUrl }] = useState(getAppEnv);
  return (
    <View style={styles.footer}>
      <AppText size="caption" tone="muted" style={styles.notice}>
        {notice}
      </AppText>
      <View style={[styles.links, settling && styles.settling]}>
        {showStoreActions && <CheckoutRestoreAction variant="inline" disabled={settling} />}
        {showStoreActions && showManage && (
          <ManageSubscriptionAction variant="inline" disabled={settling} />
        )}
        <FooterLink label={settings.privacyPolicy} link={privacyUrl} settling={settling} />
        <FooterLink label={settings.termsOfService} link={termsUrl} settling={settling} />
      </View>
    </View>
  );
}

function FooterLink({ label, link, settling }: { label: string; link: string; settling: boolean }) {
  const { hold } = useTexts(CHECKOUT_TEXTS).plans;

  // The visible text does not change while a payment settles, so the spoken label adds the reason
  // why the link does not react.
  return (
    <Touchable
      role="link"
      label={settling ? `${label}, ${hold.settlingHold}` : label}
      disabled={settling}
      onPress={() => void openLegalPage(link)}
      hitSlop={8}
    >
      <AppText size="caption" tone="accent" selectable={false} style={styles.link}>
        {label}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  footer: { gap: space.md },
  notice: { textAlign: 'center' },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.lg,
    rowGap: space.lg,
  },
  settling: { opacity: 0.6 },
  link: { fontWeight: '700' },
});
