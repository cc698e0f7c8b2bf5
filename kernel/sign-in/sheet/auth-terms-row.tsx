import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getAppEnv } from '@/kernel/env/app-env';
import { getLocaleMeta } from '@/kernel/i18n/locale';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { hapticLight } from '@/kernel/platform/haptics';
import type { AuthCopy } from '@/kernel/sign-in/api/auth-rules';
import { leaveForLink } from '@/kernel/surfaces/links/leave-for-link';
import { a11yButton } from '@/kernel/ui/a11y/a11y-props';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { legalLinkIn } from './legal-link';

/** Tells what one agrees to by going on. Nothing has to be ticked. */
export function AuthTermsRow({ text }: { text: AuthCopy }) {
  const [{ termsUrl, privacyUrl }] = useState(getAppEnv);
  const locale = useLocale();

  async function open(link: string) {
    hapticLight();
    const failure = await leaveForLink(legalLinkIn(locale, link), {
      failed: text.legalLinkFailed,
      failedCopied: text.legalLinkFailedCopied,
      failedAt: text.legalLinkFailedAt,
    });
    if (failure !== null) showToast(failure);
  }

  return (
    // The pieces are one sentence, whichever way the rest of the screen is laid out.
    <View style={[styles.line, { direction: getLocaleMeta(locale).dir }]}>
      <AppText size="caption" tone="muted">
        {text.termsLead}
      </AppText>
      <LegalLink label={text.termsLink} onPress={() => void open(termsUrl)} />
      <AppText size="caption" tone="muted">
        {text.termsJoin}
      </AppText>
      <LegalLink label={text.privacyLink} onPress={() => void open(privacyUrl)} />
    </View>
  );
}

function LegalLink({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Pressable
      {...a11yButton(label, { link: true })}
      onPress={onPress}
      hitSlop={LINK_SLOP}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <AppText size="caption" tone="accent" selectable={false} style={styles.link}>
        {label}
      </AppText>
    </Pressable>
  );
}

const LINK_SLOP = { top: 14, bottom: 14, left: 2, right: 2 };

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.xs,
    rowGap: 2,
  },
  link: { fontWeight: '600' },
  pressed: { opacity: 0.7 },
});
