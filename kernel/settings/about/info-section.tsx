/*
 * Shows two notes as rows that share one sheet. A press stores the id of the note and opens the
 * sheet; title and body are then looked up by that id on each render, so they follow a change of
 * language while the sheet is open.
 */
import { Fragment, useState } from 'react';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useTexts } from '@/kernel/i18n/use-texts';
import { SettingsCard, SettingsDivider } from '@/kernel/settings/rows/settings-card';
import { SettingsRow } from '@/kernel/settings/rows/settings-row';
import { SettingsSection } from '@/kernel/settings/rows/settings-section';
import { AppSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';

/** Short notes on the app and on what happens to one's data. */
export function SettingsInfoSection() {
  const texts = useTexts(SETTINGS_TEXTS).about;
  const notes = [
    { id: 'edition', title: texts.editionTitle, body: texts.editionBody },
    { id: 'data', title: texts.dataTitle, body: texts.dataBody },
  ];
  // Kept apart from shownId, since closing changes only this flag and leaves the content in place.
  const [isOpen, setIsOpen] = useState(false);
  // The last one stays while the sheet slides out.
  const [shownId, setShownId] = useState('edition');
  // An id without a note gives undefined, hence the fallback title below.
  const shown = notes.find(({ id }) => id === shownId);
  return (
    <SettingsSection title={texts.infoTitle} caption={texts.infoCaption}>
      <SettingsCard>
        {notes.map(({ id, title }, place) => (
          <Fragment key={id}>
            {place > 0 && <SettingsDivider />}
            <SettingsRow
              label={title}
              value={texts.openHint}
              onPress={() => {
                // Both updates belong to one press and are rendered together, so the sheet does
                // not open with the previous note.
                setShownId(id);
                setIsOpen(true);
              }}
            />
          </Fragment>
        ))}
      </SettingsCard>
      <AppSheet
        visible={isOpen}
        title={shown?.title ?? texts.infoTitle}
        bodyKey={shownId}
        onClose={() => setIsOpen(false)}
      >
        <AppText tone="muted">{shown?.body}</AppText>
      </AppSheet>
    </SettingsSection>
  );
}
