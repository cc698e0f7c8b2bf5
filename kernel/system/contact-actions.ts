/*
 * Registers the capabilities that pass a call, a message, a mail or a place on to another app.
 * Each handler builds a link from the payload, and `handOver` opens it and turns the outcome into
 * the page's answer. An `ok` says that the link was opened, not that anything was sent.
 */
import { openOutside } from '@/kernel/platform/open-outside';
import { registerCapability } from './capability-registry';
import { givenText } from './given-text';

export function registerContactCapabilities(): void {
  registerCapability({
    id: 'system.phone.call',
    tier: 1,
    interrupts: true,
    label: '拨打电话',
    handler: (payload) => {
      const number = givenText(payload.number);
      return number
        ? handOver(`tel:${number}`, 'call_failed')
        : { ok: false, reason: 'number_required' };
    },
  });
  registerCapability({
    id: 'system.phone.sms',
    tier: 1,
    interrupts: true,
    label: '发送短信',
    handler: (payload) => {
      const body = givenText(payload.body);
      // Without a body this stays the empty string, so the link is just `sms:110`; the body "a &
      // b" gives `sms:110?body=a%20%26%20b`.
      const words = body && `?body=${encodeURIComponent(body)}`;
      return handOver(`sms:${givenText(payload.number)}${words}`, 'sms_failed');
    },
  });
  registerCapability({
    id: 'system.email.compose',
    tier: 1,
    interrupts: true,
    label: '发送邮件',
    handler: (payload) => {
      // Encoded so that an `&` in the subject can't start another field of the link.
      const subject = encodeURIComponent(givenText(payload.subject));
      const body = encodeURIComponent(givenText(payload.body));
      const link = `mailto:${givenText(payload.to)}?subject=${subject}&body=${body}`;
      return handOver(link, 'email_failed');
    },
  });
}

export function registerMapCapability(): void {
  registerCapability({
    id: 'system.map.navigate',
    tier: 0,
    interrupts: true,
    label: '打开地图导航',
    handler: (payload) => {
      // A missing coordinate counts as 0: latitude 1.5 alone gives `1.5,0`. The point is repeated
      // in `q`, where the label can follow it in brackets.
      const point = `${givenText(payload.latitude, '0')},${givenText(payload.longitude, '0')}`;
      const label = encodeURIComponent(givenText(payload.label));
      return handOver(`geo:${point}?q=${point}(${label})`, 'map_open_failed');
    },
  });
}

async function handOver(link: string, reason: string): Promise<object> {
  return (await openOutside(link)) ? { ok: true } : { ok: false, reason };
}
