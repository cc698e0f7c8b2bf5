/*
 * Builds a script that reads the page's text at several moments and reports it to the app when it
 * looks like an error. If the page was not at the target address by then, it goes there next. A
 * report, or a first touch or key press, ends the looking.
 */
import { scriptLiteral } from '@/kernel/apps/page/script-literal';
import { AT_PAGE_MOMENTS } from './at-page-moments';

/** Texts on the error pages of the run host and the CDN. */
const ERROR_MARKERS = [
  'MOBILE.EXCHANGE_',
  'EXCHANGE_INVALID',
  '"ok":false',
  '应用暂时无法打开',
  '应用配置不存在',
  '应用部署当前不可用',
  'MOBILE.APP_NOT_FOUND',
  'LUMEKIT_RUNTIME_RESOLUTION_FAILED',
  'HTTP.BAD_REQUEST',
  'Object not found',
  'Error 404',
  'AccessDenied',
  'This object does not exist',
  '403 Forbidden',
];

/** Tells the app when a hosted page turns out to be an error, and goes to the page's own address. */
export function buildErrorDetectionScript(targetUrl: string): string {
  // With an empty target an error is still reported, with isTargetError false, but the page stays
  // where it is.
  return `(${SCRIPT})(${scriptLiteral(targetUrl)}, ${scriptLiteral(ERROR_MARKERS)});`;
}

/**
 * A text that begins with a brace is parsed first, so {"http_status":404} is an error though it
 * holds no marker. What cannot be parsed, or parses without such a field, still goes through the
 * markers, which count anywhere in the text. An empty body is no error, as the page may still be
 * building itself, and a later attempt looks again. The report is posted before location.replace,
 * which leaves this page.
 */
const SCRIPT = `function (target, markers) {
  ${AT_PAGE_MOMENTS}
  var hasFallenBack = false;
  // Somebody uses the page, so it is one: what it shows from now on may say anything.
  ['pointerdown', 'keydown'].forEach(function (moment) {
    window.addEventListener(moment, function () { window.__voktInUse__ = true; }, true);
  });

  function isError(text) {
    if (text.charAt(0) === '{') {
      try {
        var answer = JSON.parse(text);
        if (answer.ok === false || answer.http_status >= 400) return true;
      } catch (_) {}
    }
    return markers.some(function (marker) { return text.includes(marker); });
  }

  /** A page that the app shows from a text has its address as its base alone. */
  function isOnTarget() {
    return target !== '' && [location.href, document.baseURI].some(function (address) {
      return address.startsWith(target);
    });
  }

  atPageMoments(function () {
    if (hasFallenBack || window.__voktInUse__ || !document.body) return;
    var text = (document.body.innerText || document.body.textContent || '').trim();
    if (!text || !isError(text)) return;
    hasFallenBack = true;
    var wasOnTarget = isOnTarget();
    if (window.ReactNativeWebView) {
      window.ReactNativeWebView.postMessage(JSON.stringify({
        type: 'runtime.consume_failed',
        fallback: true,
        isTargetError: wasOnTarget,
        raw: text
      }));
    }
    if (target && !wasOnTarget) location.replace(target);
  }, [50, 250, 600, 1200]);
}`;
