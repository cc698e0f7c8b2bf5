/*
 * Tests where a press on a brief row leads, and how many to-dos a new account is shown. The first
 * test renders the brief with fixed rows and a served job list. The second runs two hooks that
 * count the same to-dos and expects them to agree before and after the list is read.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getImHost } from '@/kernel/assistant/host/im-host';
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { WORKSPACE_TASKS_PATH } from '@/kernel/bff/workspace/tasks-api';
import { jobInFront } from '@/kernel/creation/job-sheet/job-in-front';
import { useTodayRoomCounts } from '@/kernel/today/rooms/room-counts';
import { server } from '@/testing/fake-server';
import { renderHookInApp, renderInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { TodayBrief } from './today-brief';
import { useDayTasks } from './use-day-tasks';

const useBoth = () => [useTodayRoomCounts().tasks ?? 0, useDayTasks().tasks.length];

test('what was made for the user opens as that, and anything else goes to the assistant', async () => {
  const asked = jest.spyOn(getImHost(), 'openAssistant').mockReturnValue(undefined);
  // Its id equals that of the "Night song" row, and this match alone makes the row open as a job.
  const job = { job_id: 'job_a1', kind: 'music', status: 'completed', prompt: 'A song' };
  server.answer(CREATION_JOBS_PATH, { items: [job] });
  const rows = [
    { id: 'd1', title: 'Rain', body: 'From four' },
    { id: 'c7', title: 'Dentist at ten', body: 'Second floor' },
    { id: 'job_a1', title: 'Night song', body: 'Made yesterday' },
  ];
  const brief = { kind: 'live', rows, reread: async () => true } as const;
  await renderInApp(<TodayBrief brief={brief} />, { userId: 'ana' });
  // Lets the job list arrive. Before that no row matches a job, and each would go to the
  // assistant.
  await act(settle);
  await fireEvent.press(screen.getByText('Dentist at ten'));
  expect([asked.mock.lastCall, jobInFront.get()]).toEqual([['Second floor'], null]);
  await fireEvent.press(screen.getByText('Night song'));
  expect(jobInFront.get()).toMatchObject({ id: 'job_a1', live: true });
});

test('a new account counts as many to-dos everywhere, once it is known to have none', async () => {
  // No task list has been served yet, so the samples are held back and both counts are 0.
  const { result } = await renderHookInApp(useBoth, { userId: 'new' });
  await act(settle);
  expect(result.current).toEqual([0, 0]);
  server.answer(WORKSPACE_TASKS_PATH, { tasks: [] });
  // This hook reads the empty list. The one rendered earlier must follow without a new render
  // call, because the mark that the list was read is shared; all three then count the three
  // samples.
  const { result: later } = await renderHookInApp(useDayTasks);
  await act(settle);
  expect([...result.current, later.current.tasks.length]).toEqual([3, 3, 3]);
});
