/*
 * Shows the user's picture in the edit form, with ways to change or remove it. The address comes
 * from the account view and passes through a hook that turns it into null once it fails to load.
 * Tile, wording and the removal link all depend on that result. Presses start the avatar actions,
 * which tell the outcome themselves, so nothing here waits for them.
 */
import { StyleSheet, View } from 'react-native';
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { useTexts } from '@/kernel/i18n/use-texts';
import { changeAvatar, removeAvatar } from '@/kernel/profile/avatar/ask-for-avatar';
import { AvatarTile } from '@/kernel/profile/avatar/avatar-tile';
import { useShownPicture } from '@/kernel/profile/avatar/use-shown-picture';
import { useAccountView } from '@/kernel/profile/use-account-view';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { dangerInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

/** One's own picture. What is changed here holds at once, without saving the form. */
export function ProfileEditAvatar({ name }: { name: string }) {
  const texts = useTexts(PROFILE_EDIT_TEXTS);
  const danger = dangerInk(useColors(), useIsDark());
  // A failure is remembered for that address alone, so a newly chosen picture is tried afresh.
  const { picture, noteFailure } = useShownPicture(useAccountView().avatarUrl);
  // After a failed load the wording is that for uploading and the removal link is gone, just as if
  // there were no picture. The tile and the link beside it share this label because both start the
  // same change.
  const change = picture ? texts.avatarChange : texts.avatarUpload;

  return (
    <View style={styles.row}>
      <AvatarTile
        name={name}
        uri={picture}
        size={64}
        label={change}
        onPress={() => void changeAvatar()}
        onError={noteFailure}
      />
      <View style={styles.column}>
        <AppText style={styles.title}>{texts.avatarLabel}</AppText>
        <AppText size="caption" tone="muted">
          {texts.avatarPickHint}
        </AppText>
        <View style={styles.actions}>
          <Touchable label={change} onPress={() => void changeAvatar()} style={styles.action}>
            <AppText tone="accent" style={styles.actionText}>
              {change}
            </AppText>
          </Touchable>
          {picture && (
            <Touchable
              label={texts.avatarRemove}
              onPress={() => void removeAvatar()}
              style={styles.action}
            >
              <AppText style={[styles.actionText, { color: danger }]}>{texts.avatarRemove}</AppText>
            </Touchable>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * The column takes the width left by the tile, and `minWidth: 0` lets it shrink below its content
 * so that long texts wrap. The actions wrap too, for languages with longer labels, and their
 * minimum height gives the small text a taller area to press.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.lg },
  // Beside the picture, in whichever direction each line runs.
  column: { flex: 1, minWidth: 0, alignItems: 'flex-start', gap: 2 },
  title: { fontWeight: '700' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.lg },
  action: { minHeight: 32, justifyContent: 'center' },
  actionText: { fontSize: 13, fontWeight: '700', userSelect: 'none' },
});
