import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createCell } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';
import { useValue } from '@/kernel/signals/use-value';
import { stageIsFree } from '@/kernel/stage/stage';
import { StageHeld } from '@/kernel/stage/stage-depth';
import { useStageGuest } from '@/kernel/stage/stage-guest';
import { whenStageFree } from '@/kernel/stage/when-stage-free';
import { AppButton, type ButtonVariant } from '@/kernel/ui/buttons/app-button';
import { AppSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

interface UserAnswer<Value> {
  label: string;
  value: Value;
  /** The default is "ghost". */
  look?: ButtonVariant;
}

interface UserQuestion<Value> {
  title: string;
  body?: string | null;
  answers: readonly UserAnswer<Value>[];
  /**
   * A stranger has brought it up, and chooses the moment: the finger that is busy just then must not say yes, and the
   * question waits while a sheet is in front, where it would read as a part of that sheet.
   */
  isUncalled?: boolean;
  /** Asked when its turn has come: by then the user may be elsewhere. */
  fitsNow?: () => boolean;
  /** Takes the question back, also one that still waits for its turn. */
  until?: AbortSignal;
}

interface AskedQuestion {
  id: number;
  title: string;
  body?: string | null;
  answers: readonly (UserAnswer<unknown> & { choose: () => void })[];
  isUncalled: boolean;
  fitsNow: () => boolean;
  dismiss: () => void;
}

/** The pause between two questions: the first has left the screen by then, and no hurried tap answers the second. */
const PAUSE_MS = 260;

/** How long a question that nobody called for takes no answer: long enough to see it. */
const SEEN_MS = 700;

const asked = createCell<AskedQuestion | null>(null);
let waiting: AskedQuestion[] = [];
let pause: ReturnType<typeof setTimeout> | null = null;
let lastId = 0;

/** Closes all questions when an account leaves: the next one must not answer them. They stay when a guest signs in. */
const follow = createOnce(() =>
  subscribeAccountChange((_session, before) => {
    if (before.kind === 'guest') return;
    for (const { dismiss } of [...waiting]) dismiss();
    asked.get()?.dismiss();
  }),
);

/**
 * Asks from anywhere, over whatever is in front; one question after the other. Resolves to the value of the answer, or
 * to null when the user closed the question or went elsewhere.
 */
export function askUser<Value>(question: UserQuestion<Value>): Promise<Value | null> {
  const { title, body, answers, isUncalled = false, fitsNow = () => true, until } = question;
  if (until?.aborted) return Promise.resolve(null);
  follow();
  return new Promise((resolve) => {
    lastId += 1;
    const settle = (value: Value | null) => {
      until?.removeEventListener('abort', dismiss);
      take(entry);
      resolve(value);
    };
    const dismiss = () => settle(null);
    const entry: AskedQuestion = {
      id: lastId,
      title,
      body,
      isUncalled,
      fitsNow,
      answers: answers.map((answer) => ({ ...answer, choose: () => settle(answer.value) })),
      dismiss,
    };
    until?.addEventListener('abort', dismiss);
    waiting.push(entry);
    if (pause === null) showNext();
  });
}

function showNext(): void {
  pause = null;
  for (const { fitsNow, dismiss } of [...waiting]) if (!fitsNow()) dismiss();
  if (asked.get() !== null || waiting.length === 0) return;
  const next = waiting.find(({ isUncalled }) => !isUncalled || stageIsFree());
  waiting = waiting.filter((other) => other !== next);
  if (next) asked.set(next);
  else void whenStageFree().then(showNext);
}

function take(entry: AskedQuestion): void {
  waiting = waiting.filter((other) => other !== entry);
  if (asked.get() !== entry) return;
  asked.set(null);
  pause = setTimeout(showNext, PAUSE_MS);
}

/** Draws what `askUser` asks. One stands at the root. */
export function UserQuestionHost() {
  const question = useValue(asked);
  const [kept, setKept] = useState(question);
  if (question && question !== kept) setKept(question);
  const isSeen = useSeen(question);
  const close = () => question?.dismiss();
  const staged = useStageGuest(question !== null, close);
  // It keeps its words while it slides out.
  const shown = question ?? kept;
  if (!shown) return null;

  return (
    <StageHeld>
      <AppSheet visible={staged} title={shown.title} bodyKey={shown.id} isQuestion onClose={close}>
        {shown.body ? <AppText tone="muted">{shown.body}</AppText> : null}
        <View style={styles.answers}>
          {shown.answers.map(({ label, look = 'ghost', choose }, at) => (
            <AppButton
              // biome-ignore lint/suspicious/noArrayIndexKey: a question never changes, and two answers may read alike.
              key={`${shown.id} ${at}`}
              variant={look}
              feedback={look === 'ghost' ? 'none' : 'confirm'}
              disabled={shown.isUncalled && !isSeen && look !== 'ghost'}
              label={label}
              onPress={choose}
            />
          ))}
        </View>
      </AppSheet>
    </StageHeld>
  );
}

function useSeen(question: AskedQuestion | null): boolean {
  const [seen, setSeen] = useState<AskedQuestion | null>(null);
  useEffect(() => {
    if (!question?.isUncalled) return;
    const timer = setTimeout(() => setSeen(question), SEEN_MS);
    return () => clearTimeout(timer);
  }, [question]);
  return question !== null && seen === question;
}

const styles = StyleSheet.create({
  answers: { gap: space.sm, marginTop: space.sm },
});
