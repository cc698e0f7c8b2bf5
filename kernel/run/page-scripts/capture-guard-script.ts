/**
 * A page may also listen and look by the browser's own means. With this it asks the app first, as it would for the app's
 * recorder. Whoever gets round it gets nothing: the web view refuses each page that the app has not said yes to.
 */
export const CAPTURE_GUARD_SCRIPT = `(function () {
  var media = window.MediaDevices && window.MediaDevices.prototype;
  if (!media || !media.getUserMedia || window.__voktGuards__) return;
  window.__voktGuards__ = true;
  var capture = media.getUserMedia;
  // In a browser the frame around the page says no by itself.
  var policy = document.permissionsPolicy || document.featurePolicy;
  media.getUserMedia = function (wish) {
    var self = this;
    var kinds = [['audio', 'microphone'], ['video', 'camera']].filter(function (kind) {
      return wish && wish[kind[0]] && !(policy && !policy.allowsFeature(kind[1]));
    });
    return kinds.reduce(function (before, kind) {
      return before.then(function () {
        return window.__voktSystemRequest__('system.permission.request', { type: kind[1] });
      }).then(function (answer) {
        if (!answer || !answer.granted) throw new DOMException('Permission denied', 'NotAllowedError');
      });
    }, Promise.resolve()).then(function () { return capture.call(self, wish); });
  };
})();`;
