/*
 * Shows the note composer in a modal, both for a new note and for one that is being edited. The
 * words, the filing and the attachment count come in as props and changes go back through
 * callbacks, so the fields change once the owner passes new values. Title and body together decide
 * whether there is anything to save, and that one answer governs both the clear button and the
 * save button. Editing takes away the subtitle, the attach button and the photo button.
 */
import { StyleSheet, View } from 'react-native';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { TODAY_MAX_ATTACH } from '@/kernel/today/attachments/attachment-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { InputClearButton } from '@/kernel/ui/controls/input-clear-button';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppCenterModal } from '@/kernel/ui/modals/center-modal';
import { AppPanelHeader } from '@/kernel/ui/modals/panel-header';
import { AppText } from '@/kernel/ui/text/app-text';
import { accentInk } from '@/kernel/ui/theme/ink';
import { pink } from '@/kernel/ui/theme/palette';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { ToastFloor } from '@/kernel/ui/toast/toast-floor';
import { CaptureFields, hasWords } from './capture-fields';
import { type CaptureToolsProps, TodayCaptureTools } from './capture-tools';
import { CaptureTagLane, type CaptureTagLaneProps } from './tag-lane';

/**
 * `ready` is left out because the sheet works it out from title and body; a caller's own value
 * could contradict the fields.
 */
interface TodayCaptureSheetProps<Id extends string>
  extends Omit<CaptureToolsProps, 'ready'>,
    CaptureTagLaneProps<Id> {
  visible: boolean;
  /** The draft is that of a note which is there already. */
  isEditing: boolean;
  title: string;
  body: string;
  /** How many files go with the note. */
  attachments: number;
  /**
   * Changes the words on the attach button. It has no effect while editing, as that button isn't
   * rendered then.
   */
  attachBusy: boolean;
  onChangeTitle: (title: string) => void;
  onChangeBody: (body: string) => void;
  onAttach: () => void;
  onClose: () => void;
}

/**
 * Least height of the body field. CaptureFields caps the same field at 170, so this has to stay
 * below that.
 */
const LOWEST = 104;

/** Where a note is written or changed, over the list. It holds no draft either. */
export function TodayCaptureSheet<Id extends string>({
  visible,
  isEditing,
  title,
  body,
  attachments,
  attachBusy,
  onChangeTitle,
  onChangeBody,
  onAttach,
  onClose,
  onVoice,
  onPhoto,
  onSave,
  ...lane
}: TodayCaptureSheetProps<Id>) {
  const { common } = useTexts();
  const { today } = useTexts(TODAY_TEXTS);
  const heading = isEditing ? today.editNote : today.composerTitle;
  const words = { title, body };
  // Blank space doesn't count: a title of ' ' with an empty body gives false, a body of 'x' alone
  // gives true.
  const ready = hasWords(words);

  // Empties the words only; kind, tag and attachments stay. Once the owner has passed both empty
  // strings back, `ready` is false, so the clear button goes and saving is disabled.
  function clear(): void {
    onChangeTitle('');
    onChangeBody('');
  }

  // `lane` holds the props that the signature doesn't name: chips, filter, selectedTag and their
  // two callbacks. A new prop of the sheet that isn't destructured would end up in the tag lane as
  // well.
  return (
    <AppCenterModal visible={visible} onClose={onClose} accent={pink} title={heading}>
      <View style={styles.body}>
        <AppPanelHeader
          title={heading}
          subtitle={isEditing ? undefined : today.composerSubtitle}
          closeLabel={common.close}
          onClose={onClose}
        />
        <CaptureTagLane {...lane} />
        <CaptureFields
          {...words}
          showsTitle
          autoFocus
          lowest={LOWEST}
          onChangeTitle={onChangeTitle}
          onChangeBody={onChangeBody}
        />
        <View style={styles.attach}>
          {!isEditing && <AttachButton count={attachments} busy={attachBusy} onPress={onAttach} />}
          {ready && <InputClearButton size="sm" onClear={clear} />}
        </View>
        <ToastFloor>
          <TodayCaptureTools
            onVoice={onVoice}
            // The workspace takes files only with a new note.
            onPhoto={isEditing ? undefined : onPhoto}
            onSave={onSave}
            ready={ready}
          />
        </ToastFloor>
      </View>
    </AppCenterModal>
  );
}

interface AttachButtonProps {
  count: number;
  busy: boolean;
  onPress: () => void;
}

function AttachButton({ count, busy, onPress }: AttachButtonProps) {
  const { today } = useTexts(TODAY_TEXTS);
  const { attach } = useTexts(CREATION_TEXTS);
  const ink = accentInk(useColors(), useIsDark());
  // At the limit the button is disabled and dimmed. The comparison also covers a count that is
  // already past it.
  const full = count >= TODAY_MAX_ATTACH;
  // One tally serves the button's label and the hint beside it, so the two can't disagree.
  const tally = `${count}/${TODAY_MAX_ATTACH}`;
  return (
    <>
      <Touchable
        label={`${today.attach} · ${tally}`}
        busy={busy}
        disabled={full}
        onPress={onPress}
        style={[styles.button, full && styles.off]}
      >
        <AppIcon name="clip" size={13} color={ink} />
        <AppText size="caption" selectable={false} style={[styles.words, { color: ink }]}>
          {busy ? attach.busy : today.attach}
        </AppText>
      </Touchable>
      <AppText size="caption" tone="muted" style={styles.hint}>
        {`${today.attachHint} · ${tally}`}
      </AppText>
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.md, padding: space.lg },
  attach: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.sm },
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 32 },
  words: { fontWeight: '700', userSelect: 'none' },
  hint: { flex: 1, minWidth: 90 },
  off: { opacity: 0.4 },
});
