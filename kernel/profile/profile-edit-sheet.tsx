/*
 * Lays out the form for the name, the bio and the avatar. useProfileEdit holds both fields, tells
 * whether saving is possible or under way, and receives onDone; the form itself keeps no state.
 * Someone signed in gets the save button, the contact email and a way to the account settings.
 * Anyone else sees the same fields, but with a button that opens the sign-in in place of saving.
 */
import { StyleSheet, View } from 'react-native';
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openAuth, openSettings } from '@/kernel/surfaces/chrome/chrome-sheets';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppField } from '@/kernel/ui/fields/app-field';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { dangerInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { contactCopyReading, takeContact } from './contact';
import { EarlierText } from './edit/earlier-text';
import { ProfileEditAvatar } from './edit/edit-avatar';
import { useProfileEdit } from './edit/use-profile-edit';
import { useAccountView } from './use-account-view';

interface ProfileEditSheetProps {
  /** The changes are saved. */
  onDone: () => void;
}

/** The body of the profile edit sheet. */
export function ProfileEditSheet({ onDone }: ProfileEditSheetProps) {
  const texts = useTexts(PROFILE_EDIT_TEXTS);
  const { settings } = useTexts();
  // The ink depends on both the palette and dark mode, so it is worked out on each render and laid
  // over linkText below instead of standing in the static styles.
  const danger = dangerInk(useColors(), useIsDark());
  // This decides only what stands below the fields and whether the keyboard can save. It doesn't
  // lock the inputs: a guest can type as well.
  const { email, signedIn } = useAccountView();
  // name and bio have the same shape: text, type, hint and problem. While busy is true neither
  // input can be edited, so the text on screen stays the same during the save.
  const { name, bio, busy, canSave, save } = useProfileEdit(onDone);

  // A problem takes the place of the hint, so a field shows one or the other and not both. The
  // submit key saves from the name only when signed in, as the button does; the bio has several
  // lines and gets no submit handler. The row for deleting the account deletes nothing itself, it
  // only opens the settings.
  return (
    <View style={styles.form}>
      <ProfileEditAvatar name={name.text} />
      <View style={styles.field}>
        <AppField
          label={texts.nameLabel}
          hint={name.problem ? null : name.hint}
          error={name.problem}
        >
          <AppInput
            value={name.text}
            onChangeText={name.type}
            placeholder={texts.namePlaceholder}
            editable={!busy}
            onSubmitEditing={signedIn ? save : undefined}
          />
        </AppField>
        <EarlierText
          field={name}
          dropLabel={texts.resumedDrop}
          droppedText={texts.resumedDropped}
        />
      </View>
      <View style={styles.field}>
        <AppField label={texts.bioLabel} hint={bio.problem ? null : bio.hint} error={bio.problem}>
          <AppInput
            multiline
            value={bio.text}
            onChangeText={bio.type}
            placeholder={texts.bioPlaceholder}
            editable={!busy}
          />
        </AppField>
        <EarlierText
          field={bio}
          dropLabel={texts.bioResumedDrop}
          droppedText={texts.bioResumedDropped}
        />
      </View>
      {signedIn ? (
        <>
          <AppButton
            label={busy ? texts.saving : texts.save}
            busy={busy}
            disabled={!canSave}
            onPress={save}
          />
          {email && <ContactField email={email} />}
          <Touchable label={settings.deleteAccount} onPress={openSettings} style={styles.last}>
            <AppText style={[styles.linkText, { color: danger }]}>{settings.deleteAccount}</AppText>
          </Touchable>
        </>
      ) : (
        <AppButton label={texts.signInFirst} onPress={openAuth} />
      )}
    </View>
  );
}

/**
 * Shows the email as something to copy, not to edit: it is a touchable with text inside and no
 * input. The form renders it only when there is an email, so the prop is a plain string here.
 */
function ContactField({ email }: { email: string }) {
  const texts = useTexts(PROFILE_EDIT_TEXTS);
  const { border, textMuted } = useColors();
  return (
    <AppField label={texts.contactLabel} hint={texts.contactHint}>
      <Touchable
        label={contactCopyReading(email, texts.contactCopy)}
        onPress={() => void takeContact(email, texts.contactCopied)}
        style={[styles.contact, { borderColor: border }]}
      >
        <AppText numberOfLines={1} selectable={false} style={styles.email}>
          {email}
        </AppText>
        <AppIcon name="copy" weight="line" size={16} color={textMuted} />
      </Touchable>
    </AppField>
  );
}

/**
 * The email takes the width the copy icon leaves, and minWidth 0 lets a long address be cut to one
 * line instead of pushing the icon out.
 */
const styles = StyleSheet.create({
  form: { gap: space.lg },
  field: { gap: space.sm },
  linkText: { fontSize: 13, fontWeight: '700', userSelect: 'none' },
  contact: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: space.lg,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: radius.md,
  },
  email: { flex: 1, minWidth: 0 },
  last: { alignSelf: 'center', minHeight: 32, justifyContent: 'center' },
});
