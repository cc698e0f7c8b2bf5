import { useState } from 'react';
import { I18nManager, StyleSheet, View } from 'react-native';
import { getAppEnv } from '@/kernel/env/app-env';
import { getLocaleMeta } from '@/kernel/i18n/locale';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import type { AuthCopy } from '@/kernel/sign-in/api/auth-rules';
import { openLegalPage } from '@/kernel/surfaces/links/legal-link';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

/** Tells what one agrees to by going on. Nothing has to be ticked. */
export function AuthTermsRow({ text }: { text: AuthCopy }) {
  const [{ termsUrl, privacyUrl }] = useState(getAppEnv);
  const locale = useLocale();
  const isMirrored = (getLocaleMeta(locale).dir === 'rtl') !== I18nManager.getConstants().isRTL;

  return (
    // The pieces are one sentence, whichever way the rest of the screen is laid out.
    <View style={[styles.line, isMirrored && styles.mirrored]}>
      <AppText size="caption" tone="muted">
        {text.termsLead}
      </AppText>
      <LegalLink label={text.termsLink} onPress={() => void openLegalPage(termsUrl)} />
      <AppText size="caption" tone="muted">
        {text.termsJoin}
      </AppText>
      <LegalLink label={text.privacyLink} onPress={() => void openLegalPage(privacyUrl)} />
    </View>
  );
}

function LegalLink({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Touchable
      role="link"
      label={label}
      onPress={onPress}
      hitSlop={LINK_SLOP}
      pressedStyle={styles.pressed}
    >
      <AppText size="caption" tone="accent" selectable={false} style={styles.link}>
        {label}
      </AppText>
    </Touchable>
  );
}

/** Hardly upwards: in a narrow sheet one link may stand right above the other. */
const LINK_SLOP = { top: 2, bottom: 14, left: 2, right: 2 };

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.xs,
    rowGap: 2,
  },
  mirrored: { flexDirection: 'row-reverse' },
  link: { fontWeight: '600' },
  pressed: { opacity: 0.7 },
});
