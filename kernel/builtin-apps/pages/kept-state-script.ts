/** For pages whose state is the user's own and must outlive them. Stands before the page's script. */
export const KEPT_STATE_SCRIPT = `
/**
 * Kept for this account by the app, on all its devices; without the app around it, by the page's own storage. "read"
 * gives the state that a stored value holds, or null. "draw" is called whenever there is something new to show.
 *
 * Each state goes out with what it was made of: so the app can join it with what another device has stored meanwhile,
 * and tells what has come of it.
 */
function keepState({ key, start, read, draw }) {
  const storage = window.vokt && window.vokt.system && window.vokt.system.storage;
  let value = start;
  /** The text that the state was made of, and the state as it was then. */
  let known = JSON.stringify(start);
  let unchanged = known;
  /** What the app holds by now. The page takes it once the app has heard of all that was done here. */
  let news;
  let hasNews = false;
  let isTold = false;

  function takeNews() {
    if (!hasNews || JSON.stringify(value) !== unchanged) return false;
    hasNews = false;
    if (news === known) return false;
    let stored = null;
    try {
      if (news) stored = read(JSON.parse(news));
    } catch {}
    value = stored === null ? start : stored;
    unchanged = JSON.stringify(value);
    known = news || unchanged;
    return true;
  }

  window.addEventListener('vokt:stored', ({ detail }) => {
    if (detail.key !== key) return;
    news = detail.value;
    hasNews = isTold = true;
    if (takeNews()) draw(value);
  });

  async function open() {
    try {
      const answer = storage ? await storage.get({ key }) : { ok: true, value: localStorage.getItem(key) };
      if (answer && answer.ok && !isTold) {
        news = answer.value;
        hasNews = true;
        takeNews();
      }
      // An account out of reach may hold more. It is joined later with what is done until then.
      return Boolean(answer && (answer.ok || answer.reason === 'cloud_unreachable'));
    } catch {
      return false;
    } finally {
      clearTimeout(patience);
      draw(value);
    }
  }

  async function send() {
    const own = JSON.stringify(value);
    if (own === unchanged) return true;
    try {
      if (!storage) localStorage.setItem(key, own);
      const answer = storage ? await storage.set({ key, value: own, before: known }) : { ok: true };
      if (!answer || !answer.ok) return false;
    } catch {
      return false;
    }
    known = unchanged = own;
    if (takeNews()) draw(value);
    return true;
  }

  // Rather a blank moment than samples that give way to the user's own things.
  const patience = setTimeout(() => draw(value), 700);
  const opening = open();
  let sending = Promise.resolve();
  return {
    get value() {
      return value;
    },
    /** Resolves to whether it is known what was kept. */
    opening,
    /** A function from one state to the next. Resolves to whether the new one is safe. */
    change(step) {
      value = step(value);
      draw(value);
      sending = sending.then(send);
      return sending;
    },
  };
}
`;
