/*
 * Checks sheets, guests and overlay layers as rendered components on the real stage. Two sheets
 * stand side by side, one sits inside StageHeld and a guest follows them. The tests open them
 * through setters that the components leave in shared records, then compare the texts on screen
 * with the names that were asked to close. Time moves only by Jest's clock.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { closeTopOverlayLayer, overlayLayerCount, useEscapeToClose } from './overlay-layers';
import { clearStage, leaveStage, stageOccupant, takeStage } from './stage';
import { StageHeld } from './stage-depth';
import { useStageGuest } from './stage-guest';
import { useStageLease } from './stage-lease';

interface SheetProps {
  name: string;
}

const open: Record<string, (visible: boolean) => void> = {};
const release: Record<string, () => void> = {};
const closed: string[] = [];

function Sheet({ name }: SheetProps) {
  const [visible, setVisible] = useState(false);
  const close = () => {
    closed.push(name);
    setVisible(false);
  };
  const lease = useStageLease(visible, close);
  // Follows staged rather than visible, so a sheet still waiting for its turn is not yet a layer
  // that a back swipe could close.
  useEscapeToClose(lease.staged, close);
  open[name] = setVisible;
  release[name] = lease.release;
  return lease.staged ? <Text>{name}</Text> : null;
}

function Guest({ name }: SheetProps) {
  const [visible, setVisible] = useState(false);
  open[name] = setVisible;
  const shown = useStageGuest(visible, () => {
    closed.push(name);
    setVisible(false);
  });
  return shown ? <Text>{name}</Text> : null;
}

const shown = () => screen.queryAllByText(/./).map((text) => text.props.children);
/**
 * The async act lets state updates and their effects settle before the next check.
 */
const step = (work: () => void) => act(async () => work());
const pass = (ms: number) => step(() => jest.advanceTimersByTime(ms));

beforeEach(async () => {
  takeStage('before', () => undefined);
  clearStage();
  // Puts the last leave far in the past, so a first sheet shows without the 32 ms hand-off.
  jest.advanceTimersByTime(5000);
  closed.length = 0;
  await render(
    <>
      <Sheet name="first" />
      <Sheet name="second" />
      <StageHeld>
        <Sheet name="inner" />
      </StageHeld>
      <Guest name="guest" />
    </>,
  );
});

test('of two sheets the second asks the first to close, then shows', async () => {
  await step(() => open.first?.(true));
  expect(shown()).toEqual(['first']);
  await step(() => open.second?.(true));
  expect(closed).toEqual(['first']);
  // The first is gone already, while the second still waits out the 240 ms exit.
  expect(shown()).toEqual([]);
  await pass(240);
  expect(shown()).toEqual(['second']);
  await step(() => open.second?.(false));
  expect(stageOccupant()).toBeNull();
});

test('a sheet that gave up the stage while it leaves comes back only when it is opened anew', async () => {
  await step(() => open.first?.(true));
  // Leaves visible true, and the effect that takes the stage runs only when visible changes, so
  // time alone doesn't bring the sheet back.
  await step(() => release.first?.());
  expect(stageOccupant()).toBeNull();
  await pass(1000);
  expect(shown()).toEqual([]);
  await step(() => open.first?.(false));
  await step(() => open.first?.(true));
  expect(shown()).toEqual(['first']);
});

test('a sheet inside a surface displaces nobody, and is the first layer to close', async () => {
  await step(() => open.inner?.(true));
  await step(() => open.first?.(true));
  expect(shown()).toEqual(['first', 'inner']);
  // The inner sheet has depth 1 and the first has 0, so the inner one closes first although it was
  // opened earlier.
  await step(() => closeTopOverlayLayer());
  expect(closed).toEqual(['inner']);
  expect(overlayLayerCount()).toBe(1);
  await step(() => closeTopOverlayLayer());
  expect(closed).toEqual(['inner', 'first']);
  expect(closeTopOverlayLayer()).toBe(false);
});

test('a guest shows over whatever is in front and goes with it', async () => {
  await step(() => open.first?.(true));
  await step(() => open.guest?.(true));
  expect(shown()).toEqual(['first', 'guest']);
  // Closed through its state and not by the stage, so its own name is missing from the closed
  // list.
  await step(() => open.first?.(false));
  expect(closed).toEqual(['guest']);
  expect(shown()).toEqual([]);
});

test('a guest of a newcomer that still waits stays when it shows', async () => {
  await step(() => open.first?.(true));
  await step(() => takeStage('other', () => undefined));
  // The occupant is already "other", though it has yet to show. Its showing emits no stage event
  // and keeps the same id, so the guest stays until it leaves.
  await step(() => open.guest?.(true));
  await pass(240);
  expect(shown()).toEqual(['guest']);
  await step(() => leaveStage('other'));
  expect(closed).toEqual(['first', 'guest']);
});

test('on a free stage a guest holds it like a sheet', async () => {
  await step(() => open.guest?.(true));
  // The id counter runs on across tests, so only the form of the id can be checked.
  expect(stageOccupant()).toMatch(/^sheet:\d+$/);
  await step(() => open.first?.(true));
  expect(closed).toEqual(['guest']);
});
