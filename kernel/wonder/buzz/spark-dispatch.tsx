/*
 * A one-line entry whose text lives in a draft cell outside the component, so it outlasts the
 * screen. Typing and the preset chips write to that cell. The keyboard's send key and the round
 * button both run send, which hands the trimmed thought to onDropSpark and then empties the cell;
 * what becomes of the thought is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useDraft } from '@/kernel/nav/use-draft';
import { hapticSuccess } from '@/kernel/platform/haptics';
import { createDraftCell } from '@/kernel/session/draft-cell';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppChip } from '@/kernel/ui/controls/app-chip';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { useFloatingRoom } from '@/kernel/ui/layout/use-scroller';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { CARD_PRESSED } from '@/kernel/wonder/cards/card-shell';
import { PlayCard } from '@/kernel/wonder/play/play-card';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';

const LONGEST = 100;

/**
 * Made once for the module, so every mount reads the same draft.
 */
const thoughtDraft = createDraftCell('', 'thought');

/** Takes a thought in one line. */
export function WonderSparkDispatch({ onDropSpark }: { onDropSpark: (text: string) => void }) {
  const { dispatch } = useTexts(WONDER_PLAY_TEXTS);
  const { common } = useTexts();
  const { accent, onAccent, float, line, muted } = useWonderSkin();
  const text = useDraft(thoughtDraft);
  const setText = thoughtDraft.set;
  // Used for sending and for the button's look. The field itself shows the untrimmed text, as
  // otherwise a space typed after a word would vanish before the next word came.
  const thought = text.trim();

  function send() {
    // Spaces alone count as nothing: they bring up the toast and stay in the field, because this
    // returns before the draft is cleared.
    if (!thought) return showToast(dispatch.empty);
    hapticSuccess();
    onDropSpark(thought);
    showToast(dispatch.sent);
    // Cleared last, so if onDropSpark throws, the text is still there.
    setText('');
  }

  // The button lights up exactly when send would accept the thought. While dim it can still be
  // pressed, and then the toast tells what is missing.
  const look = thought
    ? { backgroundColor: accent, borderColor: colorAlpha(accent, 0.5) }
    : { backgroundColor: float, borderColor: line };
  return (
    <PlayCard title={dispatch.title} sub={dispatch.sub}>
      <View style={[styles.entry, useFloatingRoom()]}>
        <AppInput
          label={dispatch.title}
          value={text}
          onChangeText={setText}
          placeholder={dispatch.placeholder}
          maxLength={LONGEST}
          submitKey="send"
          onSubmitEditing={send}
          style={styles.field}
        />
        <Touchable
          label={common.send}
          feedback="none"
          onPress={send}
          style={[styles.send, look]}
          pressedStyle={CARD_PRESSED}
        >
          <AppIcon name="plane" weight="line" size={16} color={thought ? onAccent : muted} />
        </Touchable>
      </View>
      <View style={styles.presets}>
        {Object.values(dispatch.presets).map((preset) => (
          <AppChip key={preset} label={preset} onPress={() => setText(preset)} />
        ))}
      </View>
    </PlayCard>
  );
}

/**
 * A radius of 24 on a side of 48 makes the button a circle. With minWidth 0 the field can shrink
 * beside it instead of pushing it out of the row.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: { flex: 1, minWidth: 0 },
  send: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 24,
  },
  presets: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
