/*
 * Checks when a sheet opens, leaves and tells its owner, alone, beside another sheet and inside
 * one. The tests open sheets through setters that the helper components hand out, move time on in
 * steps, and compare the order of what was heard with what is on screen. The stage and the overlay
 * layers are read as well, because they are given up as soon as a close begins, while the body
 * stays drawn until the exit ends. The steps of time are chosen to fall just before and just after
 * such a moment.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { closeTopOverlayLayer, overlayLayerCount } from '@/kernel/stage/overlay-layers';
import { clearStage, stageIsFree, takeStage } from '@/kernel/stage/stage';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { pass, renderInApp } from '@/testing/render-in-app';
import { AppSheet } from './app-sheet';

const heard: string[] = [];
/**
 * Filled while a `Sheet` renders, so it has to be in the tree before `show` can reach it; an
 * unknown name is passed over silently.
 */
const open: Record<string, (visible: boolean) => void> = {};

interface SheetProps {
  name: string;
  onBack?: () => void;
  children?: ReactNode;
}

function Sheet({ name, onBack, children }: SheetProps) {
  const [visible, setVisible] = useState(false);
  open[name] = setVisible;
  return (
    <AppSheet
      title={name}
      visible={visible}
      onBack={onBack}
      onClose={() => {
        heard.push(`${name} closed`);
        setVisible(false);
      }}
      onExited={() => heard.push(`${name} exited`)}
    >
      <Text>{`${name} body`}</Text>
      {children}
    </AppSheet>
  );
}

const show = async (name: string, visible = true) => {
  await act(async () => open[name]?.(visible));
};
const shown = (name: string) => screen.queryByText(`${name} body`) !== null;
/** The scrim, the handle and the button in the head all close. */
const pressClose = async () => {
  // Takes the third of them. With fewer than three the press is skipped, but with none at all
  // `getAllByRole` throws.
  const [, , button] = screen.getAllByRole('button', { name: 'Close' });
  if (button) await fireEvent.press(button);
};

beforeEach(() => {
  takeStage('before', () => undefined);
  clearStage();
  jest.advanceTimersByTime(5000);
  // Emptied last, so that whatever a leftover timer tells while the clock runs on is dropped too.
  // The array is cut in place because the sheets' callbacks push into this very one.
  heard.length = 0;
});

test('closed by its own button, it leaves first and tells then, once, with the stage free at once', async () => {
  await renderInApp(<Sheet name="a" />);
  await show('a');
  await pass(300);
  await pressClose();
  // The second press must not lead to a second "a closed".
  await pressClose();
  expect(stageIsFree()).toBe(true);
  expect(overlayLayerCount()).toBe(0);
  // At 180 the sheet is still leaving and has told nothing; at 260 it is gone and both callbacks
  // have come, the close before the exit.
  await pass(180);
  expect(heard).toEqual([]);
  expect(shown('a')).toBe(true);
  await pass(80);
  expect(heard).toEqual(['a closed', 'a exited']);
  expect(shown('a')).toBe(false);
});

test('the second tap on the button that closed it does not reach the screen below', async () => {
  const below = jest.fn();
  const at = { nativeEvent: { pageX: 350, pageY: 400 } };
  await renderInApp(
    <>
      <AppButton label="Below" onPress={below} />
      <Sheet name="a" />
    </>,
  );
  await show('a');
  await pass(300);
  for (const close of screen.getAllByRole('button', { name: 'Close' })) {
    await fireEvent.press(close, at);
  }
  await pass(150);
  // The same spot 150 after the close is still shielded; at 300 the press gets through.
  await fireEvent.press(screen.getByText('Below'), at);
  expect(below).not.toHaveBeenCalled();
  await pass(150);
  await fireEvent.press(screen.getByText('Below'), at);
  expect(below).toHaveBeenCalledTimes(1);
});

test('the second tap on the button that opened it neither answers its question nor closes it', async () => {
  const yes = jest.fn();
  const at = { nativeEvent: { pageX: 200, pageY: 700 } };
  await renderInApp(
    <>
      <AppButton label="Sign out" onPress={() => open.a?.(true)} />
      <Sheet name="a">
        <AppButton label="Yes" onPress={yes} />
      </Sheet>
    </>,
  );
  // The sheet comes at once only when the surface of the last test is long gone.
  await pass(1000);
  await fireEvent.press(screen.getByText('Sign out'), at);
  await pass(150);
  await fireEvent.press(screen.getByText('Yes'), at);
  expect(yes).not.toHaveBeenCalled();
  // Every way to close is tried too early, and the layer count of 1 shows that none of them
  // worked.
  for (const close of screen.getAllByRole('button', { name: 'Close' })) {
    await fireEvent.press(close, at);
  }
  expect(overlayLayerCount()).toBe(1);
  await pass(150);
  await fireEvent.press(screen.getByText('Yes'), at);
  expect(yes).toHaveBeenCalledTimes(1);
});

test('closed by its owner, only the exit is told', async () => {
  await renderInApp(<Sheet name="a" />);
  await show('a');
  // This goes through the owner's setter, so `onClose` has nothing to report.
  await show('a', false);
  await pass(300);
  expect(heard).toEqual(['a exited']);
});

test('a newcomer closes it at once, and draws nothing before the old one has left', async () => {
  await renderInApp(
    <>
      <Sheet name="a" />
      <Sheet name="b" />
    </>,
  );
  await show('a');
  await show('b');
  // The old sheet's owner hears of the close right away, unlike with its own button, where the
  // exit comes first.
  expect(heard).toEqual(['a closed']);
  // At 230 the newcomer still waits; by 270 the old one has left and the new one is drawn.
  await pass(230);
  expect(shown('b')).toBe(false);
  await pass(40);
  expect(heard).toEqual(['a closed', 'a exited']);
  expect([shown('a'), shown('b')]).toEqual([false, true]);
});

test('called back while it leaves, it stays, and the exit cut short tells nothing', async () => {
  await renderInApp(<Sheet name="a" />);
  await show('a');
  await pass(300);
  await show('a', false);
  await pass(100);
  // Comes 100 into the exit; the long wait after it would bring out an "a exited" that was still
  // pending.
  await show('a');
  await pass(1000);
  expect(heard).toEqual([]);
  expect(shown('a')).toBe(true);
  expect(overlayLayerCount()).toBe(1);
});

/** Shows one after the other; the next comes when the given moment of the last one's close has come. */
function Questions({ from }: { from: 'onClose' | 'onExited' | 'the exit' }) {
  const [asked, setAsked] = useState<string | null>('first');
  // "first" leads to "second", "second" to null, and null to "second" again. So a question brought
  // from `onExited`, after `onClose` has set null, is also the second.
  const next = () => setAsked((now) => (now === 'second' ? null : 'second'));
  // Lets the test bring the next question from outside, in the midst of the exit.
  ask = next;
  return (
    <AppSheet
      visible={asked !== null}
      title="Question"
      bodyKey={asked}
      onClose={() => (from === 'onClose' ? next() : setAsked(null))}
      onExited={() => from === 'onExited' && next()}
    >
      <Text>{`${asked} body`}</Text>
    </AppSheet>
  );
}
let ask = () => {};

test.each(['onClose', 'onExited', 'the exit'] as const)(
  'a sheet that closed itself shows what its owner brings next from %s',
  async (from) => {
    await renderInApp(<Questions from={from} />);
    await pass(300);
    await pressClose();
    await pass(100);
    if (from === 'the exit') await act(async () => ask());
    await pass(500);
    expect(shown('second')).toBe(true);
    expect(overlayLayerCount()).toBe(1);
    expect(stageIsFree()).toBe(false);
    // Here each exit brings "second" back from null, so this owner's sheet would never stay
    // closed.
    if (from === 'onExited') return;
    await pressClose();
    await pass(500);
    expect(overlayLayerCount()).toBe(0);
    expect(stageIsFree()).toBe(true);
  },
);

test('taken from the tree it leaves the stage and tells nothing, also in the midst of its exit', async () => {
  const { unmount } = await renderInApp(<Sheet name="a" />);
  await show('a');
  await pass(300);
  await pressClose();
  await pass(50);
  // Only 50 into the exit, so neither callback has come yet, and neither may come afterwards.
  await unmount();
  await pass(1000);
  expect(heard).toEqual([]);
  expect(stageIsFree()).toBe(true);
});

test('with a way back, a back gesture steps back, and the close button still closes', async () => {
  await renderInApp(<Sheet name="a" onBack={() => heard.push('back')} />);
  await show('a');
  // Closing the top layer calls `onBack` in place of the close, so only "back" is heard.
  await act(async () => closeTopOverlayLayer());
  await pass(300);
  expect(heard).toEqual(['back']);
  await pressClose();
  await pass(300);
  expect(heard).toEqual(['back', 'a closed', 'a exited']);
});

test('a sheet inside a sheet shows at once, closes first, and opens again', async () => {
  await renderInApp(
    <Sheet name="outer">
      <Sheet name="inner" />
    </Sheet>,
  );
  await show('outer');
  await show('inner');
  // Unlike two sheets side by side, the inner one does not close the outer one.
  expect([shown('outer'), shown('inner')]).toEqual([true, true]);
  await act(async () => closeTopOverlayLayer());
  await pass(300);
  expect(heard).toEqual(['inner closed', 'inner exited']);
  // The inner sheet's owner is still mounted in the outer body, so its setter still works.
  await show('inner');
  await pass(300);
  expect([shown('outer'), shown('inner')]).toEqual([true, true]);
});
