/**
 * What a page calls the phone by: `window.vokt.system.<area>.<action>(payload)` gives a promise of the answer. It runs
 * twice in each page, so what waits for an answer or listens to a stream lives on the window.
 *
 * Other scripts send by `window.__voktSystemRequest__(type, payload)`, which is how `vokt.call` gets its answers too.
 */
export function generateSystemSdkScript(): string {
  // A call such as vokt.system.alarm.cancel('t1') walks the proxies from system to system.alarm to
  // system.alarm.cancel, then posts that path as its type with the payload { taskId: 't1' }. An
  // action without a bare name of its own sends 5 as { value: 5 }; objects, null and undefined go
  // as they are.
  return SCRIPT;
}

/**
 * The resolver is stored before the message is posted, so that an answer finds it however soon it
 * comes. An answer takes it out again, so a second one for the same id goes to the page as a
 * message event. The count in the shared state keeps ids apart over both runs. Without a host a
 * request is answered at once with ok false, so callers have to look at ok and not wait for a
 * rejection. watch registers its callback before it subscribes, so that no early event is missed,
 * and drops it if the subscription is refused.
 */
const SCRIPT = `(function () {
  var state = window.__voktSystemState__ || { waiting: {}, listeners: {}, count: 0 };
  window.__voktSystemState__ = state;
  // What some pages hand over bare.
  var bareNames = { 'system.alarm.cancel': 'taskId', 'system.alarm.markDone': 'taskId' };

  function newId(kind) {
    state.count += 1;
    return kind + '_' + Math.random().toString(36).slice(2, 10) + '_' + state.count;
  }

  function payloadOf(type, argument) {
    if (argument === undefined || argument === null || typeof argument === 'object') return argument;
    var payload = {};
    payload[bareNames[type] || 'value'] = argument;
    return payload;
  }

  function request(type, argument) {
    var host = window.ReactNativeWebView;
    if (!host || typeof host.postMessage !== 'function') {
      return Promise.resolve({ ok: false, reason: 'host_unavailable' });
    }
    return new Promise(function (resolve) {
      var requestId = newId('sys');
      var text = JSON.stringify({
        type: type,
        requestId: requestId,
        payload: payloadOf(type, argument),
      });
      state.waiting[requestId] = resolve;
      host.postMessage(text);
    });
  }

  function pathProxy(path) {
    return new Proxy(function () {}, {
      get: function (target, name) {
        // A promise that is given the proxy asks for "then", and would wait for it for ever.
        if (typeof name !== 'string' || name === 'then') return undefined;
        return path === 'system' && name === 'watch' ? watch : pathProxy(path + '.' + name);
      },
      apply: function (target, self, parameters) {
        return request(path, parameters[0]);
      },
    });
  }

  function watch(channel, callback) {
    var listenerId = newId('watch');
    state.listeners[listenerId] = callback;
    request('system.stream.subscribe', { channel: channel, listenerId: listenerId }).then(
      function (result) {
        if (!result || !result.ok) delete state.listeners[listenerId];
      }
    );
    return {
      unsubscribe: function () {
        delete state.listeners[listenerId];
        return request('system.stream.unsubscribe', { listenerId: listenerId });
      },
    };
  }

  window.__voktSystemRequest__ = request;

  window.__voktSystemCallback__ = function (requestId, result) {
    var settle = state.waiting[requestId];
    delete state.waiting[requestId];
    if (settle) settle(result);
    // Pages that post their requests themselves wait for a message.
    else window.dispatchEvent(
      new MessageEvent('message', {
        data: { __vokt_callback: true, requestId: requestId, result: result },
      })
    );
  };

  window.__voktStreamCallback__ = function (listenerId, event) {
    var callback = state.listeners[listenerId];
    if (typeof callback === 'function') callback(event);
  };

  window.vokt = window.vokt || {};
  window.vokt.system = pathProxy('system');
})();`;
