import type { App } from '../world/app.ts';

/** A field as whoever writes in it sees it. */
interface Field {
  text: string;
  type(text: string): void;
  send?(): unknown;
}

/** What an app is to be, as the lab's form asks for it. */
function useLab({ doors }: App, part: 'prompt' | 'evolvePrompt'): Field {
  const { draft, setPatch } = doors.useDevLabDraft();
  const { appName, prompt, hostingPlan, annualPrice } = draft;
  const wish = { appName, prompt, template: null, hostingPlan, annualPrice };
  const { create } = doors.useDevCreate(wish, () => {});
  return {
    text: draft[part],
    type: (text) => setPatch({ [part]: text }),
    ...(part === 'prompt' && { send: create }),
  };
}

const nothing = () => {};

function usePrompt({ doors }: App): Field {
  const { prompt, run } = doors.useCreateStudio({
    account: doors.useSessionIdentityKey(),
    isOpen: true,
    onMode: nothing,
    onOpenJob: nothing,
  });
  return {
    text: prompt.prompt,
    type: (text) => (text ? prompt.edit(text) : prompt.clear()),
    send: () => run.request(prompt.prompt, {}),
  };
}

function useNote({ doors }: App): Field {
  const { newDraft, change, writeNote } = doors.useNoteWriter({
    filter: 'all',
    setFilter: nothing,
    update: async () => true,
    files: { take: () => [], putBack: nothing },
  });
  return {
    text: newDraft.body,
    type: (body) => change({ body }),
    send: () => writeNote('', newDraft.body),
  };
}

function useFeedback({ doors }: App): Field {
  const { form, isReady, changeMessage, submit } = doors.useFeedbackForm(
    doors.useIsOpen(),
    nothing,
  );
  // What is written before the draft has been read would take its place.
  return { text: form.message, type: isReady ? changeMessage : nothing, send: submit };
}

/** Each is a screen of its own. */
const FIELDS = {
  prompt: usePrompt,
  note: useNote,
  feedback: useFeedback,
  lab: (app: App) => useLab(app, 'prompt'),
  evolve: (app: App) => useLab(app, 'evolvePrompt'),
} as const;

export type FieldName = keyof typeof FIELDS;
export const FIELD_NAMES = Object.keys(FIELDS) as FieldName[];

export function openField(app: App, name: FieldName) {
  const useField = FIELDS[name];
  if (name === 'lab' || name === 'evolve') app.doors.resumeDevLabDraft();
  return app.doors.openScreen(() => useField(app));
}
