/** For pages whose state is the user's own and must outlive them. Stands before the page's script. */
export const KEPT_STATE_SCRIPT = `
/**
 * Kept for this account by the app; without the app around it, by the page's own storage. "read" gives the state that
 * a stored value holds, or null. "draw" is called whenever there is something new to show.
 *
 * The stored state may come late, from the server on a new phone. Until then nothing is written, and what the user has
 * changed meanwhile is done to it once more: a change is a function from one state to the next.
 */
function keepState({ key, start, read, draw }) {
  const storage = window.vokt && window.vokt.system && window.vokt.system.storage;
  const early = [];
  let value = start;
  let isOpen = false;

  const readText = (text) => {
    try {
      return text ? read(JSON.parse(text)) : null;
    } catch {
      return null;
    }
  };

  async function open() {
    try {
      const answer = storage ? await storage.get({ key }) : { ok: true, value: localStorage.getItem(key) };
      if (isOpen) return true;
      if (!answer || !answer.ok) return false;
      const stored = readText(answer.value);
      if (stored) value = early.reduce((state, step) => step(state), stored);
      isOpen = true;
      return true;
    } catch {
      return false;
    } finally {
      clearTimeout(patience);
      draw(value);
    }
  }

  /** Resolves to whether the state is safe. */
  async function save() {
    if (!(await opening)) opening = open();
    if (!(await opening)) return false;
    const text = JSON.stringify(value);
    try {
      if (!storage) localStorage.setItem(key, text);
      const answer = storage ? await storage.set({ key, value: text }) : { ok: true };
      return Boolean(answer && answer.ok);
    } catch {
      return false;
    }
  }

  // Rather a blank moment than samples that give way to the user's own things.
  const patience = setTimeout(() => draw(value), 700);
  let opening = open();
  return {
    get value() {
      return value;
    },
    get opening() {
      return opening;
    },
    change(step) {
      if (!isOpen) early.push(step);
      value = step(value);
      draw(value);
      return save();
    },
  };
}
`;
