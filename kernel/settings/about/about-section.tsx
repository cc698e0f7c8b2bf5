/*
 * Renders the card with the running build, a newer release if one is recommended, the community
 * guidelines and three outside pages. The build line is read at mount, while the release is asked
 * for in an effect, so its row can only join the card later. Pressing either version row hands its
 * text to copyOrShow. The guidelines open in a sheet driven by local state, and the pages go
 * through openLegalPage.
 */
import { Fragment, useEffect, useState } from 'react';
import { type AppRelease, fetchAppRelease } from '@/kernel/bff/app-release';
import { UgcGuidelinesSheet } from '@/kernel/creation/publish/guidelines-sheet';
import { getAppEnv } from '@/kernel/env/app-env';
import { MODERATION_TEXTS } from '@/kernel/i18n/english/moderation';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useTexts } from '@/kernel/i18n/use-texts';
import { appBuildLine } from '@/kernel/platform/app-build';
import { SettingsCard, SettingsDivider } from '@/kernel/settings/rows/settings-card';
import { SettingsRow } from '@/kernel/settings/rows/settings-row';
import { SettingsSection } from '@/kernel/settings/rows/settings-section';
import { openLegalPage } from '@/kernel/surfaces/links/legal-link';
import { copyOrShow } from '@/kernel/ui/share/copy-and-tell';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';

/** Which version this is, whether there is a newer one, and the rules and pages of the platform. */
export function SettingsAboutSection() {
  const texts = useTexts(SETTINGS_TEXTS).about;
  const { communityGuidelinesTitle } = useTexts(MODERATION_TEXTS);
  const { supportCenter } = useTexts(SETTINGS_TEXTS);
  const { common, settings } = useTexts();
  const release = useNewerRelease();
  // Passed as a lazy initialiser, so the line is read at mount and stays the same over later
  // renders. Null leaves out the row together with its divider, so the card never starts with a
  // loose line.
  const [build] = useState(appBuildLine);
  const [showsRules, setShowsRules] = useState(false);

  const copyVersion = (line: string) => void copyOrShow(line, texts.versionCopied);

  // Each link is a function, so the address is read from getAppEnv at the press and not while
  // rendering. The label also serves as the React key below, so the three labels must differ in
  // every language.
  const pages = [
    { label: settings.privacyPolicy, link: () => getAppEnv().privacyUrl },
    { label: settings.termsOfService, link: () => getAppEnv().termsUrl },
    { label: supportCenter, link: () => getAppEnv().supportUrl },
  ];

  return (
    <SettingsSection title={texts.title}>
      <SettingsCard>
        {build !== null && (
          <>
            <SettingsRow
              label={texts.versionLabel}
              hint={common.appName}
              value={build}
              chevron={false}
              onPress={() => copyVersion(`${common.appName} ${build}`)}
            />
            <SettingsDivider />
          </>
        )}
        {release && (
          <>
            <SettingsRow
              label={texts.updateLabel}
              hint={release.announcement ?? texts.updateHint}
              value={release.latest}
              chevron={false}
              onPress={() => copyVersion(`${texts.updateLabel} ${release.latest}`)}
            />
            <SettingsDivider />
          </>
        )}
        <SettingsRow label={communityGuidelinesTitle} onPress={() => setShowsRules(true)} />
        {pages.map(({ label, link }) => (
          <Fragment key={label}>
            <SettingsDivider />
            <SettingsRow label={label} external onPress={() => void openLegalPage(link())} />
          </Fragment>
        ))}
      </SettingsCard>
      <UgcGuidelinesSheet visible={showsRules} onClose={() => setShowsRules(false)} />
    </SettingsSection>
  );
}

/** Asked once each time that the section shows. */
function useNewerRelease(): AppRelease | null {
  const [release, setRelease] = useState<AppRelease | null>(null);
  const run = useLatestRun();
  // The answer reaches the state through setRelease. The effect depends on run, so a run whose
  // identity changed between renders would ask again.
  useEffect(() => {
    void run(fetchAppRelease, setRelease);
  }, [run]);
  // Until an answer is there, and for every update value but 'recommended', the result is null, so
  // the section needs a single check to leave the row out.
  return release?.update === 'recommended' ? release : null;
}
