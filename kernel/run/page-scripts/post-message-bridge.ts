/**
 * Says when the page is there, takes away the feedback button that hosted pages bring, and hands on what a page tells
 * the frame around it: many were made to run in one. It runs twice in each page.
 */
export const INJECTED_POST_MESSAGE_BRIDGE = `(function () {
  function tell(text) {
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  }

  function dress() {
    var root = document.documentElement;
    if (!root) return;
    root.setAttribute('data-lumekit-feedback', '0');
    if (!document.getElementById('lumekit-runtime-injected-style')) {
      var style = document.createElement('style');
      style.id = 'lumekit-runtime-injected-style';
      style.textContent =
        'body { padding-bottom: calc(88px + env(safe-area-inset-bottom, 24px)) !important; -webkit-touch-callout: none !important; }' +
        '#lumekitFeedbackFab, #lumekitFeedbackModal, [id*="lumekitFeedback"], [id*="FeedbackFab"], [class*="feedback-fab"] ' +
        '{ display: none !important; visibility: hidden !important; opacity: 0 !important; pointer-events: none !important; }';
      (document.head || root).appendChild(style);
    }
    ['lumekitFeedbackFab', 'lumekitFeedbackModal'].forEach(function (id) {
      var control = document.getElementById(id);
      if (control) control.remove();
    });
  }

  try {
    dress();
    if (!window.__voktDressed__) {
      window.__voktDressed__ = true;
      ['DOMContentLoaded', 'load'].forEach(function (moment) {
        window.addEventListener(moment, function () {
          dress();
          tell(JSON.stringify({ type: 'runtime.ready', source: 'dom_ready' }));
        });
      });
      var timer = setInterval(dress, 400);
      setTimeout(function () { clearInterval(timer); }, 10000);
    }
  } catch (_) {}

  try {
    if (!window.__voktForwards__) {
      window.__voktForwards__ = true;
      var around = window.parent === window ? null : window.parent;
      // The window's own "parent" may be replaced, while that of another origin may not be changed.
      window.parent = {
        postMessage: function (message) {
          tell(typeof message === 'string' ? message : JSON.stringify(message));
          try { if (around) around.postMessage.apply(around, arguments); } catch (_) {}
        }
      };
    }
  } catch (_) {}
})();
true;`;
