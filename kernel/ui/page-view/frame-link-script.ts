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
export const FRAME_LINK_SCRIPT = `function (key, kept, isAppToOpenTabs) {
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
    postMessage: function (text) {
      tellInnerTouch();
      app.postMessage({ key: key, said: String(text) }, '*');
    }
  };

  var now = performance.now.bind(performance);
  var touchedAt = -Infinity;
  function tellTouch() {
    touchedAt = now();
    app.postMessage({ key: key, touched: true }, '*');
  }
  // Not by clicks: a page can have the browser click for it. Nor as a finger comes down: it may swipe back. A screen
  // reader presses a mouse that has no pointer.
  function hearTouch(event) { if (event.isTrusted) tellTouch(); }

  // A press in a frame within the page is heard only there, but for 5 seconds the browser tells that there was one. It is
  // asked in a way that the page can't replace.
  var activation = window.UserActivation && Object.getOwnPropertyDescriptor(UserActivation.prototype, 'isActive');
  var isPressed = activation ? activation.get.bind(navigator.userActivation) : function () { return false; };
  function tellInnerTouch() {
    if (window.length > 0 && isPressed() && now() - touchedAt > 6000) tellTouch();
  }

  function shelfOf(entries) {
    var shelf = { items: Object.create(null), size: 0 };
    entries.forEach(function (entry) { put(shelf, entry[0], entry[1]); });
    return shelf;
  }
  function textOn(shelf, name) { return name in shelf.items ? shelf.items[name] : null; }
  /** Null takes the entry away. */
  function put(shelf, name, text) {
    var before = textOn(shelf, name);
    if (before !== null) shelf.size -= name.length + before.length;
    if (text === null) delete shelf.items[name];
    else {
      shelf.items[name] = text;
      shelf.size += name.length + text.length;
    }
  }
  var held = shelfOf(kept);

  /** Another tab with the same page has stored something. */
  function takeNews(entries) {
    var news = shelfOf(entries);
    Object.keys(Object.assign(Object.create(null), held.items, news.items)).forEach(function (name) {
      var before = textOn(held, name);
      var text = textOn(news, name);
      if (text === before) return;
      put(held, name, text);
      window.dispatchEvent(new StorageEvent('storage', { key: name, oldValue: before, newValue: text }));
    });
  }

  function storage(shelf, onChange) {
    var items = shelf.items;
    var told = false;
    function changed() {
      if (told) return;
      told = true;
      Promise.resolve().then(function () { told = false; onChange(Object.entries(items)); });
    }
    var own = {
      getItem: function (name) { return textOn(shelf, String(name)); },
      setItem: function (name, value) {
        var before = own.getItem(name);
        put(shelf, String(name), String(value));
        if (shelf.size > ${MOST_KEPT}) {
          put(shelf, String(name), before);
          throw new DOMException('There is no room left', 'QuotaExceededError');
        }
        changed();
      },
      removeItem: function (name) { put(shelf, String(name), null); changed(); },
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
  Object.defineProperty(window, 'sessionStorage', { value: storage(shelfOf([]), function () {}) });

  function openByApp(address, target) {
    var isTab = /^https?:/.test(address) && !/^_(?:self|parent|top)$/i.test(target);
    if (!isAppToOpenTabs || !isTab || document.getElementsByName(target).length > 0) return false;
    app.postMessage({ key: key, opens: address }, '*');
    return true;
  }
  var openWindow = window.open;
  window.open = function (address, target) {
    var isOpen = address && openByApp(new URL(address, document.baseURI).href, target);
    if (!isOpen) return openWindow.apply(window, arguments);
    return { closed: false, close: function () {}, focus: function () {} };
  };

  function followLink(event) {
    var link = event.target instanceof Element && event.target.closest('a[href]');
    if (!link || event.defaultPrevented || link.hasAttribute('download')) return;
    var address = link.getAttribute('href');
    if (link.target && link.target !== '_self') {
      if (openByApp(link.href, link.target)) event.preventDefault();
    } else if (address.charAt(0) === '#') {
      event.preventDefault();
      location.hash = address;
    } else if (/^https?:/.test(link.href)) {
      event.preventDefault();
      tellInnerTouch();
      app.postMessage({ key: key, wants: link.href }, '*');
    }
  }

  function listen() {
    ['pointerup', 'mouseup', 'keydown'].forEach(function (type) { window.addEventListener(type, hearTouch, true); });
    window.addEventListener('click', followLink);
  }
  listen();
  // A page that writes itself anew takes all listeners away.
  ['open', 'write', 'writeln'].forEach(function (name) {
    var write = document[name];
    document[name] = function () {
      var written = write.apply(document, arguments);
      listen();
      return written;
    };
  });
}`;
