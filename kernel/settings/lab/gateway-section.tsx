/*
 * Shows in one line whether the gateway answers, and puts two immediate actions and the build line
 * under it. On mount two probes run side by side, and their joint answer sets both the colour of
 * the dot and the words beside it. The two buttons share no state with the probes: each awaits its
 * work first and only then shows a toast or a receipt, so what is told is the outcome and not the
 * intent.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fetchBootstrap } from '@/kernel/bff/bootstrap';
import { probeLivez } from '@/kernel/bff/livez';
import { useResetAllSettings } from '@/kernel/hooks';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useTexts } from '@/kernel/i18n/use-texts';
import { appBuildLine } from '@/kernel/platform/app-build';
import { showResetReceipt } from '@/kernel/prefs/pref-receipts';
import { SettingsSection } from '@/kernel/settings/rows/settings-section';
import { clearCache } from '@/kernel/settings/storage/clear-cache';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { type GatewayAnswer, gatewayAnswer, gatewayLine } from './gateway-line';

const LIVE = '#10B981';
const DOWN = '#F59E0B';

/** How the platform's gateway is, and what a developer clears between two tries: nothing here asks first. */
export function SettingsGatewaySection() {
  const texts = useTexts(SETTINGS_TEXTS);
  const { common, shell } = useTexts();
  const { textMuted } = useColors();
  const answer = useGatewayAnswer();
  const resetAll = useResetAllSettings();
  // Passed as a function, not called here: React runs it for the first render only and keeps the
  // line from then on.
  const [build] = useState(appBuildLine);

  async function clear() {
    const { isGone } = await clearCache();
    if (isGone) showToast(texts.clearCacheToast, { type: 'success' });
    else showToast(common.markNotKept, { type: 'warning' });
  }

  async function reset() {
    showResetReceipt(await resetAll());
  }

  // Three states: muted while there is no answer yet, then green or amber. Testing `answer` first
  // keeps a gateway that is still being asked from looking like one that is down.
  const dot = answer ? (answer.isLive ? LIVE : DOWN) : textMuted;
  return (
    <SettingsSection title={texts.gatewayStatus}>
      <View style={styles.status}>
        <View style={[styles.dot, { backgroundColor: dot }]} />
        <AppText size="caption" tone="muted" style={styles.words}>
          {gatewayLine(answer, { shell, common, live: texts.gatewayLive })}
        </AppText>
      </View>
      <View style={styles.actions}>
        <AppButton variant="ghost" label={texts.clearCache} onPress={() => void clear()} />
        <AppButton variant="ghost" label={texts.resetAll} onPress={() => void reset()} />
      </View>
      <View style={styles.build}>
        <AppText size="caption" tone="muted" style={styles.centred}>
          {[common.appName, build].filter(Boolean).join(' ')}
        </AppText>
        <AppText size="caption" tone="muted" style={styles.centred}>
          {texts.protocol}
        </AppText>
      </View>
    </SettingsSection>
  );
}

/** Asked each time that the lab opens. */
function useGatewayAnswer(): GatewayAnswer | null {
  // Stays null until both probes have resolved, so the first render has no answer to show.
  const [answer, setAnswer] = useState<GatewayAnswer | null>(null);
  const run = useLatestRun();
  useEffect(() => {
    // `Promise.all` waits for the slower of the two, and rejects as soon as one does. The callback
    // below therefore gets both results or is not reached with half an answer.
    const ask = () => Promise.all([probeLivez(), fetchBootstrap()]);
    void run(ask, ([live, bootstrap]) => setAnswer(gatewayAnswer(live, bootstrap)));
  }, [run]);
  return answer;
}

const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  dot: { width: 8, height: 8, borderRadius: radius.pill },
  words: { flexShrink: 1 },
  actions: { gap: space.sm },
  build: { gap: 2, marginTop: space.sm },
  centred: { textAlign: 'center' },
});
