import { buildInjectedReceiver, embedReceiverInHtml } from './embed-receiver';

const place = (html: string) =>
  embedReceiverInHtml(html).replace(/<script data-ghost-receiver>.*?<\/script>/s, '[R]');

test.each([
  ['<HTML><HEAD lang="a">x</HEAD>', '<HTML><HEAD lang="a">[R]x</HEAD>'],
  ['<html dir="rtl"><body>x', '<html dir="rtl"><head>[R]</head><body>x'],
  ['<header>x</header>', '[R]<header>x</header>'],
])('the receiver comes before all that %s runs', (html, embedded) => {
  expect(place(html)).toBe(embedded);
});

test('a page that has it gets no second one', () => {
  const page = embedReceiverInHtml('<head></head>');
  expect(embedReceiverInHtml(page, { mode: 'demo' })).toBe(page);
});

test('no setting can end the script early', () => {
  const config = { mode: '</script><b>' as 'demo' };
  expect(embedReceiverInHtml('', config).match(/<\/script/gi)).toHaveLength(1);
  expect(buildInjectedReceiver(config)).not.toContain('</script><b>');
});
