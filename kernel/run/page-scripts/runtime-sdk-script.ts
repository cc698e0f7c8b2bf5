import { scriptLiteral } from '@/kernel/apps/page/script-literal';

/**
 * Gives a page `window.vokt`: the app, the assistant, a storage of its own, and its data kept by the server. It runs
 * twice in each page, and the second time changes nothing.
 */
export function generateVoktRuntimeScript(
  appId: string,
  userId: string,
  username: string,
  tenantId: string,
  isEnterprise: boolean,
): string {
  return `(${SCRIPT})(${scriptLiteral({ appId, userId, username, tenantId, isEnterprise })});`;
}

const SCRIPT = `function (context) {
  var vokt = window.vokt = window.vokt || {};
  if (vokt.context) return;
  vokt.context = context;

  function offer(name, value) { if (!(name in vokt)) vokt[name] = value; }
  function post(message) {
    var host = window.ReactNativeWebView;
    if (host) host.postMessage(JSON.stringify(message));
  }
  function call(type, payload) { return window.__voktSystemRequest__(type, payload); }
  function asker(type, field) {
    return function (wish) {
      var payload = {};
      payload[field] = wish;
      return call(type, wish && typeof wish === 'object' ? wish : payload);
    };
  }

  offer('call', call);
  offer('toast', function (text) { post({ type: 'toast', message: String(text) }); });
  offer('close', function () { post({ type: 'close' }); });
  offer('ai', {
    ask: asker('system.ai.ask', 'prompt'),
    open: asker('system.ai.open', 'seed'),
    chat: asker('system.ai.chat', 'prompt')
  });

  // Each part is encoded, so that no name can reach into another app's or another user's.
  var place = ['vokt', context.appId, context.userId].map(encodeURIComponent).join(':') + ':';
  function read(name, fallback) {
    try {
      var text = localStorage.getItem(place + name);
      return text === null ? fallback : JSON.parse(text);
    } catch (_) { return fallback; }
  }
  function write(name, value) {
    try { localStorage.setItem(place + name, JSON.stringify(value)); } catch (_) {}
  }

  // The server keeps one state an app, so whatever is sent replaces all of it: each list that is known goes along.
  var NAMES = '.lists';
  var lists = Object.create(null);
  read(NAMES, []).forEach(function (name) { lists[name] = read(name, []); });
  // What the lists held before this run changed them, until the server's state has come.
  var before = Object.create(null);

  function noteChange(name) {
    if (!(name in before)) before[name] = read(name, []);
  }
  function keep(name, items) {
    lists[name] = items;
    write(name, items);
    write(NAMES, Object.keys(lists));
  }
  function save(state) {
    var isList = Array.isArray(state) || !state || typeof state !== 'object';
    var known = Object.keys(lists).length > 0 ? { entities: lists } : {};
    post({ type: 'data.sync', payload: isList ? { state: state } : Object.assign({}, state, known) });
  }

  offer('storage', {
    get: read,
    set: function (name, value) {
      noteChange(name);
      write(name, value);
    }
  });
  offer('syncState', function (state) {
    if (state && typeof state.entity === 'string' && Array.isArray(state.items)) {
      noteChange(state.entity);
      keep(state.entity, state.items);
    }
    save(state);
  });

  function keyOf(item) {
    return item && item.id !== undefined ? 'id ' + item.id : JSON.stringify(item);
  }
  function byKey(items) {
    return new Map((Array.isArray(items) ? items : []).map(function (item) { return [keyOf(item), item]; }));
  }
  /** The server's list with what this run has added, changed and taken away. */
  function merge(stored, old, own) {
    var result = byKey(stored), was = byKey(old), now = byKey(own);
    was.forEach(function (_, key) { if (!now.has(key)) result.delete(key); });
    now.forEach(function (item, key) {
      if (JSON.stringify(item) !== JSON.stringify(was.get(key))) result.set(key, item);
    });
    return Array.from(result.values());
  }
  function listsOf(state) {
    if (state && state.entities && typeof state.entities === 'object') return state.entities;
    var found = {};
    if (state && typeof state.entity === 'string') found[state.entity] = state.items;
    return found;
  }

  offer('db', {});
  if (!vokt.db._rehydrate) vokt.db._rehydrate = function (state) {
    var stored = listsOf(state);
    var changed = Object.keys(before).filter(function (name) { return name in lists; });
    Object.keys(stored).forEach(function (name) {
      if (!Array.isArray(stored[name])) return;
      keep(name, name in before ? merge(stored[name], before[name], lists[name] || read(name, [])) : stored[name]);
    });
    before = Object.create(null);
    if (changed.length > 0) save({ entity: changed[0], items: lists[changed[0]] });
    window.dispatchEvent(new CustomEvent('vokt:state', { detail: state }));
  };
}`;
