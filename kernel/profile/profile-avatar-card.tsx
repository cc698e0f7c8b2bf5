/*
 * Shows the account at the top of the profile: avatar, name, email, hint and a line of holdings.
 * useAccountView supplies the words and the avatar address, and useShownPicture turns that address
 * into the picture the tile draws. Pressing the tile leads to changeAvatar or removeAvatar, and
 * pressing the email copies it. A failure in profileStore only adds a badge beside the name; the
 * rest of the card stays as it is.
 */
import { StyleSheet, View } from 'react-native';
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { changeAvatar, removeAvatar } from './avatar/ask-for-avatar';
import { AvatarTile } from './avatar/avatar-tile';
import { useShownPicture } from './avatar/use-shown-picture';
import { contactCopyReading, takeContact } from './contact';
import { HoldingsLine } from './holdings-line';
import { profileStore } from './live-profile';
import { useAccountView } from './use-account-view';

/** Who one is, and what the account holds. */
export function ProfileAvatarCard() {
  const texts = useTexts(PROFILE_EDIT_TEXTS);
  const { common } = useTexts();
  const { textMuted } = useColors();
  const { name, hint, email, avatarUrl } = useAccountView();
  const { failure } = useValue(profileStore);
  // The tile reports a picture that won't load through noteFailure. From here on picture, not
  // avatarUrl, decides what is drawn, how the tile is labelled and what a press does, so the three
  // agree.
  const { picture, noteFailure } = useShownPicture(avatarUrl);

  // Without a picture there is nothing to remove, so the press goes straight to changeAvatar. With
  // one, each answer carries the function to run as its value, and the chosen function comes back
  // from askUser.
  async function pressAvatar() {
    if (!picture) return changeAvatar();
    const act = await askUser({
      title: texts.avatarLabel,
      answers: [
        { label: texts.avatarChange, value: changeAvatar, look: 'primary' },
        { label: texts.avatarRemove, value: removeAvatar, look: 'danger' },
        { label: common.cancel, value: null },
      ],
    });
    // Cancel has the value null, so the optional call does nothing.
    await act?.();
  }

  return (
    <AppCard style={styles.card}>
      <AvatarTile
        name={name}
        uri={picture}
        size={44}
        label={picture ? texts.avatarChange : texts.avatarUpload}
        onPress={() => void pressAvatar()}
        onError={noteFailure}
      />
      <View style={styles.column}>
        <View style={styles.nameLine}>
          <AppText numberOfLines={1} style={styles.name}>
            {name}
          </AppText>
          {failure && <AppBadge tone="muted" label={common.unreachedTitle} />}
        </View>
        {email && (
          <Touchable
            label={contactCopyReading(email, texts.contactCopy)}
            onPress={() => void takeContact(email, texts.contactCopied)}
            hitSlop={LINE_SLOP}
            style={styles.email}
          >
            <AppText size="caption" tone="muted" selectable={false} numberOfLines={1}>
              {email}
            </AppText>
            <AppIcon name="copy" weight="line" size={12} color={textMuted} />
          </Touchable>
        )}
        {hint ? (
          <AppText size="caption" tone="muted" numberOfLines={3}>
            {hint}
          </AppText>
        ) : null}
        <HoldingsLine />
      </View>
    </AppCard>
  );
}

/** Lines stand close, and none may take what was meant for the next. */
const LINE_SLOP = { top: 8, bottom: 4, left: 8, right: 8 };

/**
 * The name may shrink, so a long one is cut to one line and leaves room for the badge. The email
 * keeps to the start of the column, so its touch area is as wide as its content and not the whole
 * card.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: space.lg },
  column: { flex: 1, minWidth: 0, gap: space.xs },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  name: { flexShrink: 1, fontSize: 18, fontWeight: '800' },
  email: {
    alignSelf: 'flex-start',
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
});
