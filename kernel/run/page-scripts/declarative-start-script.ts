/*
 * Builds a script that calls a page's main function with a root element, a record store and the
 * locale. The function text is fixed, and the values that differ are passed to it as literals.
 * Inside, atPageMoments keeps trying until main is found, and a flag on the window prevents a
 * second start, even when the script runs twice. Records go to the storage of window.vokt if it is
 * there by then, else to localStorage under the prefix made here.
 */
import { scriptLiteral } from '@/kernel/apps/page/script-literal';
import { AT_PAGE_MOMENTS } from './at-page-moments';

interface DeclarativeRun {
  /**
   * May be empty: the prefix then holds app_default in its place.
   */
  appId: string;
  tenantId: string;
  locale: string;
}

/** Starts a page that only defines `main`, once, and gives it a place for its records. */
export function declarativeStartScript({ appId, tenantId, locale }: DeclarativeRun): string {
  // Tenant t1 with app_a gives decl_t1_app_a_, and without an app decl_t1_app_default_. Records in
  // ownStore are found by this prefix alone, so another form of it would leave the earlier ones
  // unread.
  const place = `decl_${tenantId}_${appId || 'app_default'}_`;
  return `(${SCRIPT})(${scriptLiteral(place)}, ${scriptLiteral(locale || 'zh')});`;
}

/**
 * The flag is set before main is called, so a main that fails is not started again by a later
 * attempt. The call waits inside a promise step, so that an error thrown at once ends in the same
 * catch as a rejection. In the record store, create lets an id in the item win over the made one,
 * and update answers with the updates alone, not the merged record.
 */
const SCRIPT = `function (place, locale) {
  ${AT_PAGE_MOMENTS}

  var ownStore = {
    get: function (name, fallback) {
      try {
        var text = localStorage.getItem(place + name);
        return text === null ? fallback : JSON.parse(text);
      } catch (_) { return fallback; }
    },
    set: function (name, value) {
      try { localStorage.setItem(place + name, JSON.stringify(value)); } catch (_) {}
    }
  };

  function recordsIn(store) {
    function list(entity) { return store.get(entity, []) || []; }
    function keep(entity, items) {
      store.set(entity, items);
      var vokt = window.vokt;
      if (vokt && typeof vokt.syncState === 'function') vokt.syncState({ entity: entity, items: items });
    }
    return {
      list: function (entity) { return Promise.resolve(list(entity)); },
      create: function (entity, item) {
        var id = 'rec_' + Date.now() + '_' + Math.random().toString(36).slice(2, 6);
        var record = Object.assign({ id: id }, item);
        keep(entity, list(entity).concat([record]));
        return Promise.resolve(record);
      },
      update: function (entity, id, updates) {
        var items = list(entity);
        var at = items.findIndex(function (item) { return item.id === id; });
        if (at >= 0) items[at] = Object.assign({}, items[at], updates);
        keep(entity, items);
        return Promise.resolve(updates);
      },
      delete: function (entity, id) {
        keep(entity, list(entity).filter(function (item) { return item.id !== id; }));
        return Promise.resolve(true);
      }
    };
  }

  /** A page may declare it in a way that does not reach the window. */
  function entry() {
    if (typeof window.main === 'function') return window.main;
    try { return typeof main === 'function' ? main : null; } catch (_) { return null; }
  }

  atPageMoments(function () {
    var start = window.__VOKT_MAIN_CALLED__ ? null : entry();
    if (!start) return;
    window.__VOKT_MAIN_CALLED__ = true;
    var find = function (selector) { return document.querySelector(selector); };
    Promise.resolve().then(function () {
      return start({
        root: find('.app') || find('.pulse-root') || find('main') || document.body,
        data: recordsIn((window.vokt && window.vokt.storage) || ownStore),
        lang: locale,
        locale: locale,
        i18n: { locale: locale }
      });
    }).catch(function (error) { console.error(error); });
  }, [60, 200, 500, 1200]);
}`;
