/*
 * Lets a developer pick a preset app or type an address, then open or copy it. The address and the
 * selected app both belong to the caller; picking a preset reports the two together, typing
 * reports only the address. Launching and copying share one check for an empty field and one
 * trimmed address.
 */
import { openTestAppUrl } from '@/kernel/apps/open-app';
import { runBase } from '@/kernel/apps/page/run-page-url';
import { DEVELOPER_TEXTS } from '@/kernel/i18n/english/developer';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppField } from '@/kernel/ui/fields/app-field';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { copyAndTell } from '@/kernel/ui/share/copy-and-tell';
import { AppText } from '@/kernel/ui/text/app-text';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { LabPane } from './lab-pane';
import { presetApps } from './preset-apps';

interface DevTestPaneProps {
  testUrl: string;
  selectedAppId: string;
  onChangeUrl: (url: string) => void;
  onSelectApp: (appId: string, url: string) => void;
}

/** Opens the page of any app by its address. */
export function DevTestPane({
  testUrl,
  selectedAppId,
  onChangeUrl,
  onSelectApp,
}: DevTestPaneProps) {
  const texts = useTexts(DEVELOPER_TEXTS).lab;
  const { copyLink, linkCopied } = useTexts(MARKET_TEXTS);
  const presets = presetApps(useLocale());
  const urlOf = (appId: string) => `${runBase()}/run/${appId}`;
  // Trimmed only for use. The field keeps the raw text, so the caret doesn't jump while someone
  // types a space.
  const url = testUrl.trim();

  // Tells the user what is missing as well as answering, so callers just stop on false. Only
  // emptiness is checked, not whether the text is a valid address: "   " fails, "abc" passes.
  function hasUrl(): boolean {
    if (url === '') showToast(texts.enterUrlToast, { type: 'warning' });
    return url !== '';
  }

  function launch() {
    // The title comes from the selection, not from the address. An id that is no preset gets the
    // default title.
    const picked = presets.find(({ appId }) => appId === selectedAppId);
    if (hasUrl()) openTestAppUrl(url, picked?.name ?? texts.defaultAppTitle);
  }

  function copy() {
    if (hasUrl()) void copyAndTell(url, linkCopied);
  }

  // The rail marks a preset only while the field holds exactly its address. After one edited
  // character it gets '' and nothing is marked, though the selected id stays in the draft.
  return (
    <LabPane action={<AppButton label={texts.launchApp} onPress={launch} />}>
      <AppText size="caption" tone="muted">
        {texts.testHint}
      </AppText>
      <AppFilterRail
        bleed
        options={presets.map(({ appId, name }) => ({ id: appId, label: name }))}
        value={testUrl === urlOf(selectedAppId) ? selectedAppId : ''}
        onChange={(appId) => onSelectApp(appId, urlOf(appId))}
      />
      <AppField label={texts.inputA11y}>
        <AppInput
          keyboardType="url"
          placeholder={`${runBase()}/run/...`}
          value={testUrl}
          onChangeText={onChangeUrl}
        />
      </AppField>
      <AppButton variant="ghost" label={copyLink} onPress={copy} />
    </LabPane>
  );
}
