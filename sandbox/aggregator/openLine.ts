import { idAt, stringAt } from '../../core/helpers/lookups';
import { sleep } from '../../core/helpers/sleep';
import { takePlannedAnswer, writeDown } from '../journal';
import { replyTo, type Talk } from './replyTo';

interface Line {
  send: (text: string) => void;
  drop: () => void;
}

/**
 * The aggregator's end of a line: answers what hears the customer. Messages stand in the journal under
 * "aggregator.discover", and answers are planned by the same key: `status: 0` is silence, `body` another payload, and
 * with `isLost` the line drops.
 */
export function openLine({ send, drop }: Line): (text: string) => Promise<void> {
  const talk: Talk = { numbers: [] };
  return async (text) => {
    const message: unknown = JSON.parse(text);
    const [, name = ''] = stringAt('header.type', message)?.match(/^urn:finvu:in:app:req\.(.+)\.01$/) ?? [];
    const key = `aggregator.${name}`;
    const time = new Date().toISOString();
    writeDown({ time, key, method: 'SAY', path: '', query: {}, headers: {}, body: message });

    const planned = takePlannedAnswer(key);
    if (planned?.delayMs) await sleep(planned.delayMs);
    if (planned?.status === 0) return;
    const payload = planned?.body ?? replyTo(name, message, talk);
    if (planned?.isLost) return drop();
    if (!payload) return;
    const reply = name === 'consentRequestDetails' ? 'consentRequestDetailsResponse' : name;
    const header = {
      mid: idAt('header.mid', message),
      ts: time,
      dup: false,
      type: `urn:finvu:in:app:res.${reply}.01`,
      sid: talk.sid,
    };
    send(JSON.stringify({ header, payload }));
  };
}
