/**
 * Tells the app once the user has entered something that the page keeps. A page writes for itself too, when it opens:
 * only what a finger or a key has brought about counts. What goes through the app is heard there.
 */
export const ENTRY_WATCH_SCRIPT = `(function () {
  if (window.__voktEntryWatch__) return;
  window.__voktEntryWatch__ = true;
  var before = null;
  function kept() {
    try { return JSON.stringify(localStorage); } catch (_) { return ''; }
  }
  function compare() {
    if (before === null || kept() === before) return;
    before = null;
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'runtime.entry' }));
  }
  ['pointerdown', 'keydown'].forEach(function (moment) {
    window.addEventListener(moment, function () {
      if (before === null) before = kept();
      [300, 2000].forEach(function (delay) { setTimeout(compare, delay); });
    }, true);
  });
})();`;
