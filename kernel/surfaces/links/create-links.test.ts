/*
 * Checks what openCreateStudio hands to a subscriber and where it navigates, and how
 * normalizeSparkCategory chooses from an id, a text and a title. The first table subscribes before
 * it opens, so the intent is heard directly.
 */
import { currentAddress } from '@/testing/fake-router';
import { normalizeSparkCategory } from './create-category';
import { type CreateIntent, openCreateStudio, subscribeCreateCategory } from './create-links';

/**
 * One character more than a prompt may have. The text is dropped whole, so the "app" at its end
 * can't make the category coding.
 */
const LONG = 'x'.repeat(2001);

test.each<[Parameters<typeof openCreateStudio>, CreateIntent, string]>([
  [['Music'], { category: 'music' }, '/create?category=music'],
  [[], { category: 'notes' }, '/create?category=notes'],
  [['?', `${LONG} app`, 'hint'], { category: 'notes' }, '/create?category=notes'],
  [['video', ' ', 'hint'], { category: 'video' }, '/create?category=video'],
  [
    [null, ' a poster ', ' hint ', 'history'],
    { category: 'visual', prompt: 'a poster', note: 'hint', mode: 'history' },
    '/create?category=visual&tab=history',
  ],
])('the studio is opened with %j', (wish, intent, address) => {
  const heard: CreateIntent[] = [];
  const leave = subscribeCreateCategory((next) => heard.push(next));
  openCreateStudio(...wish);
  expect(heard).toEqual([intent]);
  expect(currentAddress()).toBe(address);
  leave();
});

// The order of the word table decides, not the place in the text: "分镜漫画" fits both video and
// manga, and video comes first.
test.each([
  ['Essay', 'an app', '', 'notes'],
  ['idea', 'lo-fi for the night', '', 'music'],
  ['', '分镜漫画', '', 'video'],
  ['', '四格漫画', '画猫', 'visual'],
  ['', '', '漫画', 'manga'],
  ['', '', 'A tiny calculator with a photo', 'coding'],
  ['constructor', '', '', 'notes'],
])('"%s" with "%s" and "%s" is made under %s', (id, text, title, category) => {
  expect(normalizeSparkCategory(id, text, title)).toBe(category);
});
