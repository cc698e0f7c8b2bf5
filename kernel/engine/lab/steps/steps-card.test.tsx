/*
 * Plays plans in the rendered card and checks what it shows and which callbacks it calls. The
 * first test moves, plays, stops and replays one plan, then swaps in another with the same ids to
 * see that the marks go and the kept run is offered. The second opens a step's drawer and plays
 * again from there.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { OrchStep } from '@/kernel/bff/orch/orch-model';
import { pass, renderInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { LabStepsCard } from './steps-card';

/**
 * Ids follow the position, so the plans Note, Song and Note, Picture both have s1 and s2 and
 * differ in a title alone.
 */
const planOf = (...titles: string[]): OrchStep[] =>
  titles.map((title, at) => ({ id: `s${at + 1}`, kind: 'checkpoint', title }));

const press = async (name: string | RegExp) => {
  await fireEvent.press(screen.getByRole('button', { name }));
  await act(settle);
};

test('a plan plays in its order, and its marks and its offer hold for no other plan', async () => {
  const onMove = jest.fn();
  const onResumeSnapshot = jest.fn();
  const card = (steps: OrchStep[]) => (
    <LabStepsCard
      goal="A song"
      kindId="music"
      kindLabel="Music creation"
      steps={steps}
      onMove={onMove}
      onResumeSnapshot={onResumeSnapshot}
    />
  );
  const { rerender } = await renderInApp(card(planOf('Note', 'Song')));
  const movable = () =>
    screen
      .getAllByRole('button', { name: /^Move/ })
      .map((button) => button.props.accessibilityState?.disabled !== true);
  // In order: up and down of the first step, then up and down of the second. The ends of the list
  // can't be passed.
  expect(movable()).toEqual([false, true, true, false]);
  await fireEvent.press(screen.getAllByRole('button', { name: 'Move up' })[1] as never);
  expect(onMove).toHaveBeenCalledWith(1, 0);

  await press('Play it through');
  screen.getByRole('button', { name: /^Note .*Running/ });
  expect(movable()).toEqual([false, false, false, false]);
  await press('Stop');
  screen.getByText('Stopped');
  expect(movable()).toEqual([false, true, true, false]);

  await press('Play it through');
  await pass(300);
  screen.getByText('Played to the end');
  expect(screen.queryByText('1')).toBeNull();
  expect(screen.queryByText('Restore')).toBeNull();

  // The second title changes the card's plan key, which resets the run to idle; the offer to
  // restore needs that status.
  await rerender(card(planOf('Note', 'Picture')));
  await act(settle);
  screen.getByText('1');
  expect(screen.queryByText('Played to the end')).toBeNull();
  await press('Restore');
  expect(onResumeSnapshot).toHaveBeenCalledWith(
    expect.objectContaining({ goal: 'A song', kindId: 'music', stepIds: ['s1', 's2'] }),
  );
  // The offer goes by the run's id, so it hides even though the mock changes nothing.
  expect(screen.queryByText('Restore')).toBeNull();
});

test('another try of a step succeeds when the run is complete', async () => {
  await renderInApp(
    <LabStepsCard
      goal=""
      kindId={null}
      kindLabel="General orchestration"
      steps={planOf('Note')}
      onMove={jest.fn()}
      onResumeSnapshot={jest.fn()}
    />,
  );
  await press(/^1 /);
  await pass(500);
  // The card has this button too; the drawer's comes first.
  const [again] = screen.getAllByRole('button', { name: 'Play it through' });
  await fireEvent.press(again as never);
  await pass(1000);
  screen.getByText('Played to the end');
  expect(screen.queryByText('Note for the next try')).toBeNull();
});
