/*
 * Shows the rules for published works in a sheet, followed by a contact address that can be
 * selected or copied. The owner holds the visibility: the footer button and the sheet's own
 * closing both end in the same `onClose`, and no consent is recorded here. Titles and rules come
 * from the moderation texts, the address from the build settings. The copy button keeps its
 * short-lived state to itself, so a change there does not redraw the rules.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { buildSettings } from '@/kernel/env/build-settings';
import { MODERATION_TEXTS } from '@/kernel/i18n/english/moderation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { copyAndTell } from '@/kernel/ui/share/copy-and-tell';
import { AppSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/**
 * How long the button shows the check mark and the word for "copied" before it offers to copy
 * again.
 */
const SAYS_COPIED_MS = 3_000;

interface UgcGuidelinesSheetProps {
  visible: boolean;
  onClose: () => void;
}

/** What published works must keep to, and whom to ask. */
export function UgcGuidelinesSheet({ visible, onClose }: UgcGuidelinesSheetProps) {
  const texts = useTexts(MODERATION_TEXTS);
  const { accent, border, surfaceMuted } = useColors();
  // Each rule is keyed by its title, so no two rules in the texts may share one.
  return (
    <AppSheet
      visible={visible}
      title={texts.communityGuidelinesTitle}
      subtitle={texts.communityGuidelinesSub}
      maxContentHeight={480}
      onClose={onClose}
      footer={<AppButton label={texts.communityGuidelinesIUnderstand} onPress={onClose} />}
    >
      {texts.communityGuidelinesRules.map(({ title, body }) => (
        <View
          key={title}
          style={[
            styles.rule,
            { backgroundColor: colorAlpha(surfaceMuted, 0.8), borderColor: border },
          ]}
        >
          <View style={styles.head}>
            <AppIcon name="shield" size={14} color={accent} />
            <AppText style={styles.bold}>{title}</AppText>
          </View>
          <AppText size="caption" tone="muted">
            {body}
          </AppText>
        </View>
      ))}
      <View
        style={[
          styles.contact,
          { backgroundColor: colorAlpha(surfaceMuted, 0.5), borderColor: border },
        ]}
      >
        <View style={styles.words}>
          <AppText size="caption" tone="muted">
            {texts.communityGuidelinesContactLabel}
          </AppText>
          <AppText selectable style={styles.email}>
            {buildSettings.guidelinesEmail}
          </AppText>
        </View>
        <CopyContact />
      </View>
    </AppSheet>
  );
}

function CopyContact() {
  const texts = useTexts(MODERATION_TEXTS);
  const { accent } = useColors();
  // Switches the icon and the word together; the accessible label stays the same in both states.
  const [copied, setCopied] = useState(false);

  async function copy(): Promise<void> {
    // The helper tells the user and reports back. Without a positive answer the button stays as it
    // was, so the check mark never stands for a copy that did not happen.
    if (!(await copyAndTell(buildSettings.guidelinesEmail, texts.contactEmailCopied))) return;
    setCopied(true);
    setTimeout(() => setCopied(false), SAYS_COPIED_MS);
  }

  return (
    <Touchable
      label={texts.communityGuidelinesContactLabel}
      worded
      onPress={() => void copy()}
      style={[
        styles.copy,
        { backgroundColor: colorAlpha(accent, 0.15), borderColor: colorAlpha(accent, 0.3) },
      ]}
    >
      <AppIcon name={copied ? 'check' : 'copy'} size={13} color={accent} />
      <AppText size="caption" tone="accent" selectable={false} style={styles.email}>
        {copied ? texts.copied : texts.copy}
      </AppText>
    </Touchable>
  );
}

/**
 * Shared by the rule boxes and the contact box. It is spread first, so that each style can add to
 * it or override it.
 */
const card = { borderWidth: StyleSheet.hairlineWidth, borderRadius: radius.md, padding: space.md };

/**
 * In `bold` and `words` the text takes the room left in its row and can shrink, so a long title
 * wraps beside its icon instead of pushing past the edge. `email` also gives its weight to the
 * word on the copy button, so a change there shows in both places.
 */
const styles = StyleSheet.create({
  rule: { ...card, gap: space.xs },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  bold: { flex: 1, minWidth: 0, fontWeight: '700' },
  // The button moves below an address that needs the whole line.
  contact: {
    ...card,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.md,
  },
  words: { flexGrow: 1, flexShrink: 1, gap: 2 },
  email: { fontWeight: '600' },
  copy: {
    flexShrink: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
});
