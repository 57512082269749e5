import { createAccountAggregatorError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { formatDate, twoDigits } from '../../../core/helpers/dates';
import { stringAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { type MessageSocket, messageSockets } from '../../../platform/messageSocket';
import { randomId } from '../../../platform/randomId';
import { FinvuRequestPayload, type RequestName, type Requests } from './FinvuRequestPayload';
import { type ReplyName, ResponsePayload } from './ResponsePayload';
import type { SessionData } from './SessionData';

const BASE = 'urn:finvu:in:app:';
const VERSION = '01';
const TIMEOUT_MS = 60_000;

/** Messages that contain no session id, because the session only starts with the login. */
const unprotected: readonly RequestName[] = ['loginOtp', 'loginOtpVerify'];

type NameOfReply<Name extends RequestName> = Name extends 'consentRequestDetails'
  ? 'consentRequestDetailsResponse'
  : Extract<Name, ReplyName>;
type Reply<Name extends RequestName> = ReturnType<(typeof ResponsePayload)[NameOfReply<Name>]>;

const isReplyName = (name: string): name is ReplyName => Object.hasOwn(ResponsePayload, name);

/** Formats the current time in the phone's time zone: "2026-03-05T14:05:09.123". */
const timestamp = (now = new Date()) =>
  `${formatDate(now, 'YYYY-MM-DDTHH:mm')}:${twoDigits(now.getSeconds())}.${String(now.getMilliseconds()).padStart(3, '0')}`;

interface Waiting {
  resolve: (reply: unknown) => void;
  timer: ReturnType<typeof setTimeout>;
}

/**
 * WebSocket connection to the account aggregator, through which the customer shares bank accounts. Calls `onFailure`
 * once if the connection can't be used, is lost during a request, or gets no reply in time. Pending requests then never
 * resolve.
 */
export class FinvuWebSocket {
  private url?: string;
  /**
   * Current connection. Undefined before `connect` is called, or if the connection was lost while no request was
   * pending.
   */
  private socket?: MessageSocket;
  /** Resolves when a new connection has replaced a lost one and can be used. */
  private reconnected?: Promise<void>;
  private isOver = false;
  /**
   * Pending requests by the name of the expected reply. Consent requests use the message id instead, because several
   * are sent at once.
   */
  private readonly waiting = new Map<string, Waiting>();

  constructor(
    readonly session: SessionData,
    private readonly onFailure: () => void,
  ) {}

  connect(url: string): Promise<void> {
    this.url = url;
    return new Promise((resolve) => {
      this.expect('the line', () => resolve());
      try {
        this.socket = messageSockets.open(url, {
          onOpen: () => this.settle('the line', undefined),
          onMessage: (text) => this.receive(text),
          onLost: () => this.lose(),
        });
      } catch (error) {
        this.fail(error);
      }
    });
  }

  ask<Name extends Exclude<RequestName, 'logout'>>(
    name: Name,
    ...[data]: Requests[Name] extends undefined ? [] : [data: Requests[Name]]
  ): Promise<Reply<Name>> {
    const mid = randomId.uuid();
    return new Promise((resolve) => {
      if (this.isOver) return;
      const reply = name === 'consentRequestDetails' ? 'consentRequestDetailsResponse' : name;
      this.expect(name === 'accountConsentRequest' ? mid : reply, resolve as Waiting['resolve']);
      const send = () => this.send(mid, name, data as Requests[Name]);
      if (!this.socket && this.url) this.reconnected = this.reconnect(this.url, name);
      if (this.reconnected) this.reconnected.then(send);
      else send();
    });
  }

  /**
   * Replaces a lost connection before the request `next`. If the customer has already logged in, also checks that the
   * session hasn't expired, because the account aggregator would then refuse even the correct OTP of a bank.
   */
  private async reconnect(url: string, next: RequestName): Promise<void> {
    await this.connect(url);
    if (!this.session.sessionId || next === 'userLinkedAccount') return;
    await new Promise<void>((resolve) => {
      this.expect('userLinkedAccount', (reply) =>
        stringAt('status', reply) === 'FAILED' ? this.fail('The session has expired') : resolve(),
      );
      this.send(randomId.uuid(), 'userLinkedAccount', undefined);
    });
  }

  /** Logs out at the account aggregator and closes the connection. Later replies are ignored. */
  close(): void {
    if (this.isOver) return;
    this.isOver = true;
    for (const { timer } of this.waiting.values()) clearTimeout(timer);
    this.waiting.clear();
    try {
      if (this.session.sessionId) this.socket?.send(this.write(randomId.uuid(), 'logout', undefined));
    } catch {
      // The connection is already lost, so the logout message can't be sent.
    }
    this.socket?.close();
  }

  /**
   * Called when the connection is lost. This is only an error if a request is pending, because iPhones close the
   * connection soon after the customer has left the app, for example to read an OTP.
   */
  private lose(): void {
    if (this.waiting.size > 0) this.fail('The connection was lost');
    else this.socket = undefined;
  }

  private fail(reason: unknown): void {
    if (this.isOver) return;
    EventLogger.consoleLogger('Aggregator', reason);
    this.close();
    this.onFailure();
  }

  private expect(key: string, resolve: Waiting['resolve']): void {
    clearTimeout(this.waiting.get(key)?.timer);
    const timer = setTimeout(() => this.fail(`No response to ${key}`), TIMEOUT_MS);
    this.waiting.set(key, { resolve, timer });
  }

  private settle(key: string, reply: unknown): void {
    const found = this.waiting.get(key);
    if (!found) return;
    clearTimeout(found.timer);
    this.waiting.delete(key);
    found.resolve(reply);
  }

  private write<Name extends RequestName>(mid: string, name: Name, data: Requests[Name]): string {
    const { sessionId = '' } = this.session;
    const header = {
      mid,
      ts: timestamp(),
      dup: false,
      type: `${BASE}req.${name}.${VERSION}`,
      ...(!unprotected.includes(name) && { sid: sessionId }),
    };
    return JSON.stringify({ header, payload: FinvuRequestPayload[name](data, this.session) });
  }

  private send<Name extends RequestName>(mid: string, name: Name, data: Requests[Name]): void {
    // Logs only the name of the message, because its data contains OTPs and session ids.
    EventLogger.consoleLogger('Aggregator is asked', name);
    try {
      if (!this.socket)
        throw createAccountAggregatorError(
          'No connection present while sending message',
          errorNames.WebSocketError,
        );
      this.socket.send(this.write(mid, name, data));
    } catch (error) {
      this.fail(error);
    }
  }

  private receive(text: unknown): void {
    if (this.isOver || typeof text !== 'string') return;
    let message: unknown;
    try {
      message = JSON.parse(text);
    } catch {
      // Ignores invalid JSON, because the expected reply may still arrive.
      return;
    }
    const [, name = ''] = stringAt('header.type', message)?.match(/^urn:finvu:in:app:res\.([^.]+)/) ?? [];
    const key = name === 'accountConsentRequest' ? stringAt('header.mid', message) : name;
    // Ignores replies to requests that are no longer pending.
    if (!isReplyName(name) || !key || !this.waiting.has(key)) return;
    const reply = ResponsePayload[name](message, this.session);
    EventLogger.consoleLogger('Aggregator answers', name, reply.status, reply.errorMessage);
    this.settle(key, reply);
  }
}
