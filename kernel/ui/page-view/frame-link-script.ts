/** So many characters may a page keep. All pages share the browser's room with what the app itself stores. */
export const MOST_KEPT = 1_000_000;

/**
 * Gives a page in a frame what it has in a phone's web view: the way to the app, a storage, and links that keep both.
 * The message port belongs to this page and ends with it. All else goes with a key that the app has made for this page,
 * so that no later page in the frame is taken for it.
 *
 * What follows a press goes by the window: Safari lets the app open a page, copy or ask for a file only while the press
 * is under way, which a message through a port doesn't carry.
 */
export const FRAME_LINK_SCRIPT = `function (key, kept) {
  // The page's own scripts must not find the key in its text: by it the app knows a real touch.
  document.currentScript.remove();
  var channel = new MessageChannel();
  var port = channel.port1;
  port.onmessage = function (event) {
    if (typeof event.data !== 'string') return takeNews(event.data.kept);
    try { (0, eval)(event.data); } catch (error) { console.error(error); }
  };
  // Pages and other scripts replace the window's own "parent".
  var app = window.parent;
  app.postMessage({ key: key }, '*', [channel.port2]);
  window.ReactNativeWebView = {
    postMessage: function (text) { app.postMessage({ key: key, said: String(text) }, '*'); }
  };

  // Not by clicks: a page can have the browser click for it. A screen reader presses a mouse that has no pointer.
  ['pointerdown', 'mousedown', 'keydown'].forEach(function (type) {
    window.addEventListener(type, function (event) {
      if (event.isTrusted) app.postMessage({ key: key, touched: true }, '*');
    }, true);
  });

  function itemsOf(entries) {
    var items = Object.create(null);
    entries.forEach(function (entry) { items[entry[0]] = entry[1]; });
    return items;
  }
  var held = itemsOf(kept);

  /** Another tab with the same page has stored something. */
  function takeNews(entries) {
    var news = itemsOf(entries);
    Object.keys(Object.assign(Object.create(null), held, news)).forEach(function (name) {
      var before = name in held ? held[name] : null;
      var now = name in news ? news[name] : null;
      if (now === before) return;
      if (now === null) delete held[name];
      else held[name] = now;
      window.dispatchEvent(new StorageEvent('storage', { key: name, oldValue: before, newValue: now }));
    });
  }

  function storage(items, onChange) {
    var told = false;
    function changed() {
      if (told) return;
      told = true;
      Promise.resolve().then(function () { told = false; onChange(Object.entries(items)); });
    }
    var own = {
      getItem: function (name) { return String(name) in items ? items[String(name)] : null; },
      setItem: function (name, value) {
        var next = Object.assign(Object.create(null), items);
        next[String(name)] = String(value);
        if (Object.entries(next).join('').length > ${MOST_KEPT}) {
          throw new DOMException('There is no room left', 'QuotaExceededError');
        }
        items[String(name)] = String(value);
        changed();
      },
      removeItem: function (name) { delete items[String(name)]; changed(); },
      clear: function () { Object.keys(items).forEach(own.removeItem); },
      key: function (at) { var names = Object.keys(items); return at in names ? names[at] : null; }
    };
    return new Proxy(items, {
      get: function (_, name) {
        if (name === 'length') return Object.keys(items).length;
        return Object.prototype.hasOwnProperty.call(own, name) ? own[name] : items[name];
      },
      set: function (_, name, value) { own.setItem(name, value); return true; },
      deleteProperty: function (_, name) { own.removeItem(name); return true; }
    });
  }
  Object.defineProperty(window, 'localStorage', {
    value: storage(held, function (entries) { port.postMessage({ kept: entries }); })
  });
  Object.defineProperty(window, 'sessionStorage', { value: storage(itemsOf([]), function () {}) });

  // The app opens it. A window that knew this one could lead the app itself elsewhere.
  function openTab(address) { app.postMessage({ key: key, opens: address }, '*'); }
  var openWindow = window.open;
  window.open = function (address, name) {
    var url = address ? new URL(address, document.baseURI).href : '';
    if (!/^https?:/.test(url) || /^_(?:self|parent|top)$/.test(name)) return openWindow.apply(window, arguments);
    openTab(url);
    return { closed: false, close: function () {}, focus: function () {} };
  };

  window.addEventListener('click', function (event) {
    var link = event.target instanceof Element && event.target.closest('a[href]');
    if (!link || event.defaultPrevented || link.hasAttribute('download')) return;
    var address = link.getAttribute('href');
    if (link.target && link.target !== '_self') {
      if (!/^https?:/.test(link.href)) return;
      event.preventDefault();
      openTab(link.href);
    } else if (address.charAt(0) === '#') {
      event.preventDefault();
      location.hash = address;
    } else if (/^https?:/.test(link.href)) {
      event.preventDefault();
      app.postMessage({ key: key, wants: link.href }, '*');
    }
  });
}`;
