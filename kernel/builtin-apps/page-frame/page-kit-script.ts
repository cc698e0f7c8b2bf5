/**
 * What every page's script begins with. Its texts and values stand in `PAGE`, `KIT`, `APP_ID`, `USER_NAME`,
 * `SIGNED_IN` and `LANGUAGE`, which the document defines before. A page must work without the app around it: in a reel nobody answers.
 */
export const PAGE_KIT_SCRIPT = `
const find = (selector, root) => (root || document).querySelector(selector);
const findAll = (selector, root) => Array.from((root || document).querySelectorAll(selector));

/** Text that a person has typed, as markup: between tags or as an attribute's value. */
function escapeText(text) {
  const entities = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&apos;' };
  return String(text).replace(/[&<>"']/g, (sign) => entities[sign]);
}

/** Nothing but digits, commas, points and the sign before them, whatever keyboard they come from. */
function plainNumber(text) {
  return String(text)
    .replace(/[\\uff01-\\uff5e]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - 0xfee0))
    .replace(/[٠-٩]/g, (digit) => digit.charCodeAt(0) - 0x660)
    .replace(/[०-९]/g, (digit) => digit.charCodeAt(0) - 0x966)
    .replace(/٫/g, '.')
    .replace(/[^0-9.,+-]/g, '');
}

/** A number as people type it, with a comma too; NaN when it is none. */
function readNumber(text) {
  const plain = plainNumber(text);
  const parts = plain.split(/[.,]/);
  const isGrouped = parts.length > 2 && new Set(plain.match(/[.,]/g)).size === 1;
  const decimals = parts.length > 1 && !isGrouped ? '.' + parts.pop() : '';
  const digits = parts.join('') + decimals;
  return /[0-9]/.test(digits) ? Number(digits) : NaN;
}

/** As "readNumber", but "1,200" is more than a thousand where people write it so: in English, and "1.200" in German. */
function readMoney(text) {
  const parts = /^([+-]?[1-9][0-9]{0,2})([.,])([0-9]{3})$/.exec(plainNumber(text));
  const groups = new Intl.NumberFormat(LANGUAGE, { numberingSystem: 'latn' }).format(1234567);
  return parts && groups.includes(parts[2]) ? Number(parts[1] + parts[3]) : readNumber(text);
}

/** To the app, and to the parent frame only where there is no app: else each message would count twice. */
function post(message) {
  try {
    const text = JSON.stringify(message);
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else if (window.parent !== window) window.parent.postMessage(text, '*');
  } catch {}
}

function sendReady(fields) {
  post({ type: 'runtime.ready', appId: APP_ID, ...fields });
}

/** "fields" stand beside the payload, as a page's own events have them. */
function sendEvent(event, payload, fields) {
  post({ type: 'runtime.event', appId: APP_ID, event, ...(payload === undefined ? {} : { payload }), ...fields });
}

const toast = (message) => sendEvent('app.toast', { message });
/** "light" or "success" */
const haptic = (strength) => sendEvent('haptic.' + strength);
const cloudAction = (action, fields) => sendEvent('cloud.action', { action, ...fields });

/** Asks the device or the server for something. Never fails: what went wrong stands in the answer's "reason". */
function callCapability(type, payload) {
  if (window.vokt && typeof window.vokt.call === 'function') {
    return Promise.resolve()
      .then(() => window.vokt.call(type, payload))
      .then((result) => result || { ok: false, reason: KIT.noAnswer })
      .catch((error) => ({ ok: false, reason: String((error && error.message) || error) }));
  }
  return new Promise((resolve) => {
    const requestId = 'req_' + Date.now() + '_' + Math.random().toString(36).slice(2, 6).padEnd(4, '0');
    const finish = (result) => {
      clearTimeout(timer);
      window.removeEventListener('message', listen);
      resolve(result);
    };
    const listen = ({ data }) => {
      try {
        const answer = typeof data === 'string' ? JSON.parse(data) : data;
        if (answer && answer.__vokt_callback && answer.requestId === requestId) finish(answer.result);
      } catch {}
    };
    const timer = setTimeout(() => finish({ ok: false, reason: KIT.noAnswer }), 8000);
    window.addEventListener('message', listen);
    post({ type, requestId, payload });
  });
}

/** Whose things the page keeps; empty for a guest. The app says so: an improved page is the same for every account. */
const OWNER = window.__ORVANTA_USER__ && window.__ORVANTA_USER__.signedIn ? String(window.__ORVANTA_USER__.userId) : '';

const ownName = (name) => name + (OWNER && '@' + OWNER);

/**
 * What is kept for this account on this device under that name; null when there is nothing to read. A guest who signs
 * in takes his things along.
 */
function readOwn(name) {
  try {
    const own = localStorage.getItem(ownName(name));
    const left = own === null && OWNER ? localStorage.getItem(name) : null;
    if (left !== null) {
      localStorage.setItem(ownName(name), left);
      localStorage.removeItem(name);
    }
    return JSON.parse(own === null ? left : own);
  } catch {
    return null;
  }
}

function writeOwn(name, value) {
  try {
    localStorage.setItem(ownName(name), JSON.stringify(value));
  } catch {}
}

/** The same for what belongs to this page alone, by a key of its own prefix. */
const readStored = (prefix) => readOwn(prefix + APP_ID);
const writeStored = (prefix, value) => writeOwn(prefix + APP_ID, value);

/** In a browser the page may be open in two tabs: neither must write over what the other has stored. */
const whenStoredElsewhere = (showAgain) => window.addEventListener('storage', showAgain);

/** Resolves to true when the person agrees. For what takes away much; for one thing "offerUndo" is kinder. */
function askFirst(question, agree) {
  return new Promise((resolve) => {
    const sheet = document.createElement('dialog');
    sheet.className = 'sheet';
    sheet.innerHTML =
      '<h2>' + escapeText(question) + '</h2><div class="actions"><button class="button" value="">' +
      escapeText(KIT.cancel) + '</button><button class="button danger" data-gt-slot="danger" value="yes">' +
      escapeText(agree) + '</button></div>';
    sheet.addEventListener('click', ({ target }) => {
      const button = target.closest('button');
      if (button || target === sheet) sheet.close(button ? button.value : '');
    });
    sheet.addEventListener('close', () => {
      sheet.remove();
      resolve(sheet.returnValue === 'yes');
    });
    document.body.append(sheet);
    sheet.showModal();
  });
}

/** The list with the thing at its place again; what has been added since stays. */
const putBack = (list, place, thing) => [...list.slice(0, place), thing, ...list.slice(place)];

/** Says what has just been taken away, and for some seconds gives it back at a tap. */
function offerUndo(message, undo) {
  const old = find('.undo-bar');
  if (old) old.remove();
  const bar = document.createElement('div');
  bar.className = 'undo-bar';
  bar.setAttribute('role', 'status');
  bar.innerHTML = '<span class="grow">' + escapeText(message) + '</span><button>' + escapeText(KIT.undo) + '</button>';
  find('button', bar).addEventListener('click', () => {
    bar.remove();
    undo();
  });
  document.body.append(bar);
  setTimeout(() => bar.remove(), 6000);
}
`;
