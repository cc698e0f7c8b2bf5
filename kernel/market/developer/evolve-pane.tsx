/*
 * Lets somebody open or copy the link of a chosen version of an existing app, and write down how
 * it should change. The id and the wish belong to the parent, while the picked version is kept
 * here and is gone when the pane is. Opening and copying first check the id; the wish goes on to
 * the studio as an instruction, and nothing is changed from here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openTestAppUrl } from '@/kernel/apps/open-app';
import { isCatalogAppId } from '@/kernel/env/app-id';
import { DEVELOPER_TEXTS } from '@/kernel/i18n/english/developer';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppField } from '@/kernel/ui/fields/app-field';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { copyAndTell } from '@/kernel/ui/share/copy-and-tell';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { type AppVersion, VERSION_ITEMS, versionMark, versionUrl } from './evolve-choices';
import { LabPane } from './lab-pane';
import { presetApps } from './preset-apps';

interface DevEvolvePaneProps {
  appId: string;
  onChangeAppId: (text: string) => void;
  prompt: string;
  onChangePrompt: (text: string) => void;
}

/** With the words around it, it still fits into the Create tab. */
const LONGEST_WISH = 1700;

/** An app that is there already: its versions, and what should become of it. */
export function DevEvolvePane({
  appId,
  onChangeAppId,
  prompt,
  onChangePrompt,
}: DevEvolvePaneProps) {
  const texts = useTexts(DEVELOPER_TEXTS).evolve;
  const { copyLink } = useTexts(MARKET_TEXTS);
  const presets = presetApps(useLocale());
  const [version, setVersion] = useState<AppVersion>('latest');
  // The raw text stays in the field, so that typing is not disturbed. The trimmed id is used for
  // the rest, and a preset is still marked when a space stands beside its id.
  const id = appId.trim();
  const labelOf = (item: AppVersion) => (item === 'latest' ? texts.latestLabel : versionMark(item));

  /** Any other text would lead elsewhere on the host. */
  function isApp(): boolean {
    // Tells the user itself when the id is no good, so callers just stop on false.
    if (isCatalogAppId(id)) return true;
    showToast(texts.invalidIdToast, { type: 'warning' });
    return false;
  }

  function launch() {
    if (!isApp()) return;
    // The label is in the user's language for the latest version, and 'v2' for version '2'. It
    // goes into the toast and the title, never into the address.
    const ver = labelOf(version);
    showToast(interpolate(texts.launchingToast, { id, ver }));
    openTestAppUrl(versionUrl(id, version), interpolate(texts.appTitleVer, { ver }));
  }

  function copy() {
    // Only the words for afterwards are made here; they are handed over with the link and are not
    // used if the id fails the check.
    const done = interpolate(texts.copiedToast, { ver: versionMark(version) });
    if (isApp()) void copyAndTell(versionUrl(id, version), done);
  }

  function evolve() {
    // A wish of nothing but spaces counts as empty and does not reach the studio.
    const wish = prompt.trim();
    if (!wish) {
      showToast(texts.emptyPromptToast, { type: 'warning' });
      return;
    }
    // The id is put into the instruction because the studio gets a single text and would not know
    // otherwise which app is meant.
    const instruction = interpolate(texts.evolveInstructionPrompt, { id, prompt: wish });
    openCreateStudio('coding', instruction, texts.evolvePromptLoadedToast);
  }

  // A preset and a typed id go through the same onChangeAppId, so a pressed preset also fills the
  // field, and typing the id of a preset marks it. Changing the app leaves the picked version as
  // it is.
  return (
    <LabPane action={<AppButton label={texts.evolveAction} onPress={evolve} />}>
      <AppText size="caption" tone="muted">
        {texts.lead}
      </AppText>
      <AppField label={texts.idLabel}>
        <AppFilterRail
          bleed
          options={presets.map(({ appId: preset, name }) => ({ id: preset, label: name }))}
          value={id}
          onChange={onChangeAppId}
        />
        <AppInput value={appId} onChangeText={onChangeAppId} />
      </AppField>
      <AppField label={texts.versionLabel}>
        <AppFilterRail
          bleed
          label={texts.versionLabel}
          options={VERSION_ITEMS.map((item) => ({ id: item, label: labelOf(item) }))}
          value={version}
          onChange={setVersion}
        />
        <View style={styles.row}>
          <View style={styles.half}>
            <AppButton variant="ghost" label={texts.openVersion} onPress={launch} />
          </View>
          <View style={styles.half}>
            <AppButton variant="ghost" label={copyLink} onPress={copy} />
          </View>
        </View>
      </AppField>
      <AppField label={texts.promptLabel}>
        <AppInput
          multiline
          maxLength={LONGEST_WISH}
          placeholder={texts.promptPlaceholder}
          value={prompt}
          onChangeText={onChangePrompt}
        />
      </AppField>
    </LabPane>
  );
}

/**
 * Both buttons get the same width, however long their labels are.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.sm },
  half: { flex: 1 },
});
