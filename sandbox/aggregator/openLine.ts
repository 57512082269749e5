import { idAt, stringAt } from '../../core/helpers/lookups';
import { sleep } from '../../core/helpers/sleep';
import { logRequest, takePlannedAnswer } from '../journal';
import { type Connection, replyTo } from './replyTo';

interface Line {
  send: (text: string) => void;
  drop: () => void;
}

/**
 * Opens a connection to the simulated account aggregator. Returns the function that handles messages from the app.
 *
 * Tests find these messages in the request log under keys such as "aggregator.discover". Tests can also plan replies
 * for a key: `status: 0` sends no reply, `body` replaces the payload, and `isLost` closes the connection.
 */
export function openLine({ send, drop }: Line): (text: string) => Promise<void> {
  const connection: Connection = { numbers: [] };
  return async (text) => {
    const message: unknown = JSON.parse(text);
    const [, name = ''] = stringAt('header.type', message)?.match(/^urn:finvu:in:app:req\.(.+)\.01$/) ?? [];
    const key = `aggregator.${name}`;
    const time = new Date().toISOString();
    logRequest({ time, key, method: 'SAY', path: '', query: {}, headers: {}, body: message });

    const planned = takePlannedAnswer(key);
    if (planned?.delayMs) await sleep(planned.delayMs);
    if (planned?.status === 0) return;
    const payload = planned?.body ?? replyTo(name, message, connection);
    if (planned?.isLost) return drop();
    if (!payload) return;
    const reply = name === 'consentRequestDetails' ? 'consentRequestDetailsResponse' : name;
    const header = {
      mid: idAt('header.mid', message),
      ts: time,
      dup: false,
      type: `urn:finvu:in:app:res.${reply}.01`,
      sid: connection.sid,
    };
    send(JSON.stringify({ header, payload }));
  };
}
