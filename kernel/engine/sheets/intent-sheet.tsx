/*
 * Asks the user which branch a request should take and lets them reword it first. The outer
 * component draws the sheet and its subtitle; the inner one holds the edited text and the picked
 * branch, and works out the rest from them at each render. A tap on a chip sends at once, while
 * the main button sends to the selected branch, or hands the words to `onRefine` if there is none.
 * While busy, the main button stops the send instead.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IntentBranch } from '@/kernel/bff/intent/intent-branch';
import { intentSheetChoices, intentSheetPreferred } from '@/kernel/engine/branches/branch-choices';
import { intentBranchLabel } from '@/kernel/engine/branches/branch-texts';
import { startsJob } from '@/kernel/engine/branches/run-intent-branch';
import { OptimizeButton } from '@/kernel/engine/composer/optimize-button';
import { useOptimize } from '@/kernel/engine/composer/use-optimize';
import type { IntentSheetState } from '@/kernel/engine/engine-state';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { holdsWord } from '@/kernel/i18n/holds-word';
import { useTexts } from '@/kernel/i18n/use-texts';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { isQuestion } from '@/kernel/today/notebook/kinds/is-question';
import { suggestIntentBranch } from '@/kernel/today/notebook/kinds/note-kind';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppChip } from '@/kernel/ui/controls/app-chip';
import { InputClearButton } from '@/kernel/ui/controls/input-clear-button';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

interface IntentSheetProps {
  state: IntentSheetState;
  visible: boolean;
  busy: boolean;
  busyLabel: string | null;
  onClose: () => void;
  onPick: (branch: IntentBranch, prompt: string) => void;
  onRefine: (prompt: string) => void;
  onStop: () => void;
}

/** If an improved request has one of these words, it is for an app. */
const APP_WORDS = '开发,微应用,应用,工具,app,代码,系统,dev,application,tool,code,system,game'.split(
  ',',
);

/** Asks what a request is meant for. */
export function KernelHomeIntentSheet({ state, visible, onClose, ...body }: IntentSheetProps) {
  const home = useTexts(HOME_TEXTS);
  const { route } = state;
  // A null route means that routing failed. An empty `restated` falls back to the usual subtitle,
  // which is why this is `||` and not `??`.
  const subtitle = route ? route.restated || home.intentRouteSubtitle : home.intentRouteFail;
  return (
    <AppBottomSheet
      visible={visible}
      onClose={onClose}
      title={home.intentRouteTitle}
      subtitle={subtitle}
    >
      <IntentQuestion {...body} state={state} />
    </AppBottomSheet>
  );
}

function IntentQuestion({
  state,
  busy,
  busyLabel,
  onPick,
  onRefine,
  onStop,
}: Omit<IntentSheetProps, 'visible' | 'onClose'>) {
  const { common } = useTexts();
  const home = useTexts(HOME_TEXTS);
  const { prompt, route } = state;
  const guess = suggestIntentBranch(prompt);
  const preferred = intentSheetPreferred(route, guess);
  // The main button goes by it, and a question is answered: what costs more needs a tap of its own, or new words that
  // name it.
  const directionOf = (words: string) => {
    // Without a preferred branch, or with one that starts no job, there is nothing to hold back: a
    // question routed to analysis stays there.
    if (!preferred || !startsJob(preferred)) return preferred;
    const isNamed = !isQuestion(prompt) || suggestIntentBranch(words) === preferred;
    return isNamed && !isQuestion(words) ? preferred : 'writing';
  };
  const candidates = route?.candidates ?? [];
  // Worked out from the original prompt and not from the edited text, so the chips keep their
  // places while the user types.
  const choices = intentSheetChoices(candidates, directionOf(prompt), preferred, guess);
  const [text, setText] = useState(prompt);
  const [picked, setPicked] = useState<IntentBranch | null>(null);
  const [asked, setAsked] = useState(state);
  // Setting state during the render makes React start over before it draws the children, so the
  // old words never show under a new question. States are compared by identity: a new object
  // resets the field even if its prompt is the same.
  if (asked !== state) {
    // A new question begins with its own words.
    setAsked(state);
    setText(prompt);
    setPicked(null);
  }
  // An emptied or blank field stands for the original prompt, so no send goes out with blank words
  // in place of the request.
  const wanted = text.trim() || prompt;
  // A picked chip outranks the wording and stays picked while the text is edited, until a new
  // question comes.
  const branch = picked ?? directionOf(wanted);
  const { isOptimizing, optimize } = useOptimize({
    text,
    busy,
    // The current direction is pinned before the better words can change it. Only if there is none
    // do the app words decide, and without a match the main button still leads to `onRefine`.
    onOptimized(better) {
      setText(better);
      // It was improved for this direction, even if it no longer reads as a question.
      setPicked(branch ?? (holdsWord(better, APP_WORDS) ? 'coding' : null));
    },
  });

  function choose(choice: IntentBranch) {
    dismissKeyboard();
    setPicked(choice);
    onPick(choice, wanted);
  }

  function submit() {
    dismissKeyboard();
    if (branch) onPick(branch, wanted);
    else onRefine(wanted);
  }

  return (
    <View style={styles.column}>
      {route !== null && route.missing.length > 0 && (
        <View>
          <AppText size="caption" tone="muted">
            {home.intentRouteMissing}
          </AppText>
          {route.missing.map((item) => (
            <AppText key={item} size="caption" tone="accent">
              {item}
            </AppText>
          ))}
        </View>
      )}
      <View style={styles.chips}>
        {choices.map((choice) => (
          <AppChip
            key={choice}
            label={intentBranchLabel(home, choice)}
            selected={choice === branch}
            disabled={busy}
            onPress={() => choose(choice)}
          />
        ))}
      </View>
      <View>
        <AppInput
          label={home.intentRouteRefinePlaceholder}
          placeholder={home.intentRouteRefinePlaceholder}
          value={text}
          onChangeText={setText}
          multiline
          editable={!busy}
          style={styles.field}
        />
        {text !== '' && !busy && (
          <InputClearButton size="icon" onClear={() => setText('')} style={styles.clear} />
        )}
      </View>
      <OptimizeButton
        isOptimizing={isOptimizing}
        disabled={busy}
        onPress={() => void optimize(wanted, branch ?? undefined)}
      />
      {busyLabel !== null && (
        <AppText size="caption" tone="muted">
          {busyLabel}
        </AppText>
      )}
      <AppButton
        label={busy ? common.stop : home.intentRouteRefine}
        onPress={busy ? onStop : submit}
      />
    </View>
  );
}

/**
 * The field's end padding keeps its text from running under the clear button, which lies on top of
 * it.
 */
const styles = StyleSheet.create({
  column: { gap: space.md },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  field: { paddingEnd: 40 },
  clear: { position: 'absolute', top: space.sm, end: space.sm },
});
