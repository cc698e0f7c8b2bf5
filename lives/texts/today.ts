import type { List } from '../server/workspace.ts';
import type { App } from '../world/app.ts';

export interface Words {
  title: string;
  body: string;
}

/** A note or a to-do as somebody has it before them. What they do resolves to whether it was kept. */
export interface ShownRow extends Words {
  done?: boolean;
  change(words: Words): Promise<boolean>;
  remove(): Promise<boolean>;
  tick?(): Promise<boolean>;
}

/** Both lists of the Today tab. */
export function openToday({ doors }: App) {
  return doors.openScreen(() => {
    const lane = doors.useTodayNotesLane();
    const notes = lane.notes.map((note) => ({
      title: note.title,
      body: note.body,
      change: (words: Words) => lane.update(note, words),
      remove: () => lane.remove(note.id),
    }));
    const tasks = (doors.useTaskRows('') ?? []).map((task) => ({
      title: task.title,
      body: task.body,
      done: task.done,
      async change(words: Words) {
        return (
          (await doors.updateTodayTask(task.id, (now) => ({ ...now, ...words }), task)) !== null
        );
      },
      remove: () => doors.deleteTodayTask(task.id),
      async tick() {
        const landing = await doors.markTodayTaskDone(task.id, !task.done);
        return landing === 'kept' || landing === 'device';
      },
    }));
    const rows: Record<List, readonly ShownRow[]> = { notes, tasks };
    return {
      ...rows,
      async add(list: List, words: Words): Promise<boolean> {
        const added =
          list === 'notes'
            ? await doors.appendTodayNote(words)
            : await doors.appendTodayTask({ ...words, tag: '' });
        return added !== null;
      },
      /** As the tab does when it opens. */
      refresh() {
        void doors.fetchTodayTasks();
        void lane.reread();
      },
    };
  });
}
