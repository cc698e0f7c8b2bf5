/*
 * Shows the blocked creators in a bottom sheet and lets the user unblock them one by one. The rows
 * come from the blockedCreators source through useValue, so the sheet holds no list of its own and
 * a row goes when the source changes. Unblocking runs outside the components and reports success
 * with a toast.
 */
import { StyleSheet, View } from 'react-native';
import {
  type BlockedCreator,
  blockedCreators,
  unblockCreator,
} from '@/kernel/explore/kept/blocked-creators';
import { MODERATION_TEXTS } from '@/kernel/i18n/english/moderation';
import { textsNow } from '@/kernel/i18n/texts';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import { AppList } from '@/kernel/ui/lists/app-list';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { dangerInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';

interface SettingsBlockedSheetProps {
  visible: boolean;
  onClose: () => void;
}

/** Everybody whose pieces the user doesn't want to see, the last one first. */
export function SettingsBlockedSheet({ visible, onClose }: SettingsBlockedSheetProps) {
  const texts = useTexts(MODERATION_TEXTS);
  // toReversed makes a copy, so the shared array keeps its order: [a, b, c] is shown as c, b, a.
  // Null is passed on as null and not as an empty list, which keeps "no list yet" apart from
  // "nobody blocked"; the subtitle is left out for both.
  const creators = useValue(blockedCreators)?.toReversed() ?? null;
  return (
    <AppBottomSheet
      visible={visible}
      title={texts.blockedListTitle}
      subtitle={creators?.length ? texts.blockedCountSub(creators.length) : null}
      onClose={onClose}
    >
      <AppList
        rows={creators}
        rowKey={({ id }) => id}
        renderRow={(creator) => <BlockedRow creator={creator} />}
        empty={<SignedEmpty icon="shield" title={texts.blockedListEmpty} body="" />}
      />
    </AppBottomSheet>
  );
}

/**
 * Characters of an id that a row shows. An id of 20 loses its last four on screen, while a shorter
 * one is shown whole; unblocking still uses the full id.
 */
const SHOWN_ID = 16;

/**
 * The id line is left out when it would only repeat the name. The button's label includes the
 * name, since a screen reader would otherwise meet the same words on every row.
 */
function BlockedRow({ creator: { id, name } }: { creator: BlockedCreator }) {
  const { unblockAction } = useTexts(MODERATION_TEXTS);
  const colors = useColors();
  const isDark = useIsDark();
  const red = dangerInk(colors, isDark);
  return (
    <View style={[styles.row, cardLook(colors, isDark)]}>
      <IconDisc icon="ban" tint={red} side={32} />
      <View style={styles.words}>
        <AppText numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
        {id !== name && (
          <AppText size="caption" tone="muted" numberOfLines={1}>
            {`ID: ${id.slice(0, SHOWN_ID)}`}
          </AppText>
        )}
      </View>
      <Touchable
        label={`${unblockAction}, ${name}`}
        onPress={() => void unblock(id)}
        style={styles.unblock}
      >
        <AppText size="caption" tone="accent" selectable={false} style={styles.name}>
          {unblockAction}
        </AppText>
      </Touchable>
    </View>
  );
}

/**
 * A falsy result ends here without a toast. The texts are read by textsNow, as a hook cannot be
 * called outside rendering, and after the wait, so the toast speaks the language of that moment.
 */
async function unblock(id: string) {
  if (!(await unblockCreator(id))) return;
  showToast(textsNow(MODERATION_TEXTS).creatorUnblocked, { type: 'success' });
}

/**
 * minWidth 0 lets the words shrink below their content, so a long name is cut to one line and does
 * not push the button out. The button keeps its size but may take half of the row at most.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: radius.md,
  },
  words: { flex: 1, minWidth: 0, gap: 2 },
  name: { fontWeight: '700' },
  unblock: { flexShrink: 0, maxWidth: '50%', minHeight: 36, justifyContent: 'center' },
});
