/*
 * Renders two Home sections under a locale context whose value comes from a cell, then changes the
 * language while they stay mounted. The fake server picks the title by the request's
 * Accept-Language header, so the new name can appear only if the apps are asked for again in the
 * new language. The old title must be gone as well.
 */
import { act, screen } from '@testing-library/react-native';
import { CATALOG_PATH } from '@/kernel/bff/catalog/catalog-api';
import { setActiveLocale } from '@/kernel/i18n/active-locale';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { createCell } from '@/kernel/signals/cell';
import { LocaleContext } from '@/kernel/signals/kernel-contexts';
import { useValue } from '@/kernel/signals/use-value';
import { server } from '@/testing/fake-server';
import { pass, renderInApp } from '@/testing/render-in-app';
import { HomeRecentOpens } from './recent-opens/home-recent-opens';
import { HomeSpaceGrid } from './space-grid/home-space-grid';

const chosen = createCell<LocaleCode>('en');

function Sections() {
  const locale = useValue(chosen);
  return (
    <LocaleContext value={{ locale, localeChoice: locale }}>
      <HomeRecentOpens />
      <HomeSpaceGrid />
    </LocaleContext>
  );
}

test('apps have their names in the language that was just chosen', async () => {
  server.responders.set(CATALOG_PATH, ({ headers }) => {
    const title = headers['Accept-Language']?.startsWith('zh') ? '小费计算' : 'Tip Splitter';
    const app = { app_id: 'app_0a1b2c3d4e', title, subtitle: '%', availability: 'available' };
    return { body: { ok: true, data: { items: [app] } } };
  });
  await renderInApp(<Sections />, { userId: 'ana' });
  await pass(1000);
  // The responder ignores which list is asked for, so both sections get the same app and its title
  // is expected twice.
  expect(screen.getAllByText('Tip Splitter')).toHaveLength(2);
  // The cell renders the tree again, while the active locale is set outside React; both change
  // within one act.
  await act(async () => {
    setActiveLocale('zh');
    chosen.set('zh');
  });
  await pass(1000);
  expect(screen.queryAllByText('Tip Splitter')).toEqual([]);
  expect(screen.getAllByText('小费计算')).toHaveLength(2);
});
