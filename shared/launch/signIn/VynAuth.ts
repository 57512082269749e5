import { catchAndThrowVynAuth } from '../../../core/errors/catchAndThrow';
import { createQuorvelAuthError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { EventChannel } from '../../../core/helpers/EventChannel';
import { API_URLS } from '../../../core/requests/API_URLS';
import { authSession } from '../../../core/session/authSession';
import { onSessionEnd } from '../../../core/session/endSession';
import { answerOfPhone } from '../../../core/storage/answerOfPhone';
import { getPinSetValue } from './checkAppPinStatus';
import { checkNotificationPermission } from './checkNotificationPermission';
import { keepCustomerNo, readCustomerNo } from './keepCustomerNo';
import { type IdentifierType, loginBody } from './loginBody';
import { phoneTokens } from './phoneTokens';
import { recogniseOwner } from './recogniseOwner';
import { runLogin } from './runLogin';
import { sendAuthorize, sendLogIn } from './signInSteps';
import { type Authorized, VynAuthAPIService } from './VynAuthAPIService';

/**
 * Confirms the customer's identity with the PIN or biometrics, without leaving the current page. Call `init`, then
 * `triggerBiometric` or `setSecret`, then `startLogin` or `startInAppLogin`, and always `reset` at the end. The
 * constructor always returns the same instance.
 */
export class VynAuth {
  private static instance?: VynAuth;

  /** Emits `AUTH_SUCCESS` after the customer has confirmed their identity. */
  readonly eventSubscriber = new EventChannel<{ AUTH_SUCCESS: unknown }>();
  private secret: string | null = null;
  private login?: Promise<void>;

  constructor() {
    if (VynAuth.instance) return VynAuth.instance;
    VynAuth.instance = this;
    onSessionEnd(() => this.reset());
  }

  async init(): Promise<this> {
    this.secret = (await phoneTokens.read())?.fingerPrintPin ?? null;
    return this;
  }

  /**
   * Returns the login methods that are available on this phone. Biometrics need a secret that is stored on the phone. A
   * login with the PIN deletes this secret.
   */
  async getAuthMethods(): Promise<{ error?: unknown; authMethods: IdentifierType[] }> {
    try {
      const hasBoth = (await this.getPinSetValue()) === '2' && this.secret !== null;
      return { authMethods: hasBoth ? ['PIN', 'FINGERPRINT'] : ['PIN'] };
    } catch (error) {
      return { error, authMethods: [] };
    }
  }

  setSecret(pin: string): void {
    this.secret = pin;
  }

  /** Logs in like the login pages, without opening a page. If a login is already pending, returns its promise. */
  startLogin(identifierType: IdentifierType): Promise<void> {
    this.login ??= this.signIn(identifierType).finally(() => {
      this.login = undefined;
    });
    return this.login;
  }

  /**
   * Checks the secret without opening a new session. The status is 200 if the secret is right, and 401 if it is wrong.
   */
  async startInAppLogin(identifierType: IdentifierType, extra: Record<string, unknown> = {}) {
    const { secret } = this;
    try {
      const { authToken = null } = (await phoneTokens.read()) ?? {};
      const credentials = { authToken, custNo: await readCustomerNo(), secret };
      return await new VynAuthAPIService(API_URLS.inAppLoginUrl, {
        method: 'POST',
        body: { ...(await loginBody(identifierType, credentials)), ...extra },
        successResp: [200, 401],
        validator: VynAuthAPIService.inAppLoginValidator,
      }).sendRequest();
    } catch (error) {
      throw catchAndThrowVynAuth(error, 'inApplogin');
    }
  }

  reset(): void {
    this.secret = null;
  }

  /**
   * Shows the biometric prompt. Rejects if the customer cancels or isn't recognised, so that the caller can offer the
   * PIN.
   */
  static async triggerBiometric(prompt: { title: string; cancelButton: string }): Promise<void> {
    const isRecognised = await recogniseOwner({ ...prompt, description: 'Confirm that it is you' });
    if (!isRecognised) throw createQuorvelAuthError('Not recognised', errorNames.LogicFailed);
  }

  private async getPinSetValue(): Promise<'1' | '2'> {
    try {
      const value = await getPinSetValue('APP_PIN_SET');
      if (value === '1' || value === '2') return value;
      throw createQuorvelAuthError(
        `Invalid APP_PIN_SET value -> ${value} and typeOf -> ${typeof value} in getPinSetValue`,
        errorNames.UnknownValue,
      );
    } catch (error) {
      throw catchAndThrowVynAuth(error, 'getPinSetValue');
    }
  }

  private async signIn(identifierType: IdentifierType): Promise<void> {
    // Copies the secret, because `reset` may clear it while this login is pending.
    const { secret } = this;
    const { customerNo, sessionId } = await runLogin(() => this.openSession(identifierType, secret));
    authSession.sessionId = sessionId;
    // The customer is already logged in, so errors of the next steps are ignored.
    if (customerNo) await keepCustomerNo(customerNo).catch(() => {});
    checkNotificationPermission(customerNo);
  }

  private async openSession(
    identifierType: IdentifierType,
    secret: string | null,
    isAgain = false,
  ): Promise<Authorized> {
    const tokens = await this.logIn(identifierType, secret);
    try {
      const answer = await sendAuthorize(tokens.old, tokens.next);
      // The backend refuses a token that it has already accepted once. This happens if the phone has repeated the
      // request after a lost response. A second login gets the next token.
      if (answer.status === 401 && !isAgain) return await this.openSession(identifierType, secret, true);
      return VynAuthAPIService.authorizeValidator(answer);
    } catch (error) {
      throw catchAndThrowVynAuth(error, 'authorize');
    }
  }

  /** Logs in. Returns the token that was used (`old`) and the token for the next login (`next`). */
  private async logIn(identifierType: IdentifierType, secret: string | null) {
    try {
      const stored = await phoneTokens.readForLogin();
      if (stored === 'full') {
        const errorCode = 'PHONE_FULL';
        throw createQuorvelAuthError('The phone’s storage is full', errorNames.LogicFailed, { errorCode });
      }
      const old = stored?.authToken ?? null;
      const credentials = { authToken: old, custNo: await readCustomerNo(), secret };
      const next = VynAuthAPIService.loginValidator(await sendLogIn(identifierType, credentials));
      const fingerPrintPin = identifierType === 'FINGERPRINT' ? secret : null;
      // Throws an error if the phone's storage doesn't respond in time. Otherwise, this login would never end, and the
      // next login couldn't start.
      await answerOfPhone(phoneTokens.write({ authToken: next, fingerPrintPin }));
      return { old, next };
    } catch (error) {
      throw catchAndThrowVynAuth(error, 'login');
    }
  }

  // No page uses the members below yet.

  static readonly AuthTypes = Object.freeze({ PIN: 'PIN', FINGERPRINT: 'FINGERPRINT' });
  static readonly Events = Object.freeze({ AUTH_SUCCESS: 'AUTH_SUCCESS' });
}
