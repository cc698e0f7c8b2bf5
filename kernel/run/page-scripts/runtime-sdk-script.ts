/*
 * Builds the script that gives window.vokt its calls to the app, its storage and its data sync.
 * Calls look up __voktSystemRequest__ when they are made, so the system script may run after this
 * one. State is held in localStorage, in lists, and in known, which is what the app last sent or
 * was sent. syncState posts the lists with known as their before and then moves known on;
 * _rehydrate takes in a state from the app and posts nothing.
 */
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
  // The ids also form the storage prefix: app a:b with user u gives vokt:a%3Ab:u: and cannot be
  // mistaken for app a with user b:u.
  return `(${SCRIPT})(${scriptLiteral({ appId, userId, username, tenantId, isEnterprise })});`;
}

/**
 * noteStart has to run before a write, because it reads the old value from localStorage: with bag
 * stored as [1] and then set to [1,2], before must hold [1], and after the write it would hold
 * [1,2]. Copies are deep because lists keeps the page's own arrays, which it may go on changing.
 * The names under .lists let the next load find the lists again. offer leaves alone what the page
 * has already put on vokt, and asker turns a bare 'hi' into { prompt: 'hi' } but passes an object
 * as it is.
 */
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

  // One state is kept an app, so whatever is sent replaces all of it: each list that is known goes along.
  var NAMES = '.lists';
  var lists = Object.create(null);
  read(NAMES, []).forEach(function (name) { lists[name] = read(name, []); });
  // What the app around the page knows of it. A change goes out with what it was made of, so that the app can join it
  // with what has come from another device.
  var known = copy({ entities: lists });

  function copy(state) { return JSON.parse(JSON.stringify(state)); }
  function noteStart(name) {
    var entities = known.entities = known.entities || {};
    if (!(name in entities)) entities[name] = read(name, []);
  }
  function keep(name, items) {
    lists[name] = items;
    write(name, items);
    write(NAMES, Object.keys(lists));
  }

  offer('storage', {
    get: read,
    set: function (name, value) {
      noteStart(name);
      write(name, value);
    }
  });
  offer('syncState', function (state) {
    if (state && typeof state.entity === 'string' && Array.isArray(state.items)) {
      noteStart(state.entity);
      keep(state.entity, state.items);
    }
    var isList = Array.isArray(state) || !state || typeof state !== 'object';
    var all = Object.keys(lists).length > 0 ? { entities: lists } : {};
    var payload = isList ? { state: state } : Object.assign({}, state, all);
    post({ type: 'data.sync', payload: payload, before: known });
    known = copy(payload);
  });

  function listsOf(state) {
    if (state.entities && typeof state.entities === 'object') return state.entities;
    var found = {};
    if (typeof state.entity === 'string') found[state.entity] = state.items;
    return found;
  }

  offer('db', {});
  if (!vokt.db._rehydrate) vokt.db._rehydrate = function (state) {
    known = state && typeof state === 'object' && !Array.isArray(state) ? copy(state) : { state: state };
    var stored = listsOf(known);
    Object.keys(stored).forEach(function (name) {
      if (Array.isArray(stored[name])) keep(name, copy(stored[name]));
    });
    window.dispatchEvent(new CustomEvent('vokt:state', { detail: state }));
  };
}`;
