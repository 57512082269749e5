import { catchAndThrowVynAuth } from '../../../core/errors/catchAndThrow';
import { createQuorvelAuthError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { EventChannel } from '../../../core/helpers/EventChannel';
import { API_URLS } from '../../../core/requests/API_URLS';
import { authSession } from '../../../core/session/authSession';
import { onSessionEnd } from '../../../core/session/endSession';
import { getPinSetValue } from './checkAppPinStatus';
import { checkNotificationPermission } from './checkNotificationPermission';
import { keepCustomerNo, readCustomerNo } from './keepCustomerNo';
import { type Credentials, type IdentifierType, loginBody } from './loginBody';
import { phoneTokens } from './phoneTokens';
import { recogniseOwner } from './recogniseOwner';
import { sendAuthorize, sendLogIn } from './signInSteps';
import { VynAuthAPIService } from './VynAuthAPIService';

const none: Credentials = { authToken: null, custNo: null, secret: null };

/**
 * Confirms the customer from a sheet, outside the login pages: `init`, then the prompt or `setSecret`, then
 * `startLogin` or `startInAppLogin`, and `reset` however it ended. Every construction answers the same object.
 */
export class VynAuth {
  private static instance?: VynAuth;

  /** A caller who asked for the confirmation listens here for `AUTH_SUCCESS`. */
  readonly eventSubscriber = new EventChannel<{ AUTH_SUCCESS: unknown }>();
  private tokens = none;
  private login?: Promise<void>;

  constructor() {
    if (VynAuth.instance) return VynAuth.instance;
    VynAuth.instance = this;
    onSessionEnd(() => this.reset());
  }

  async init(): Promise<this> {
    const [stored, custNo] = await Promise.all([phoneTokens.read(), readCustomerNo()]);
    this.tokens = {
      authToken: stored?.authToken ?? null,
      custNo,
      secret: stored?.fingerPrintPin ?? null,
    };
    return this;
  }

  /** Biometrics are there only with their secret, which a confirmation by PIN takes off the phone. */
  async getAuthMethods(): Promise<{ error?: unknown; authMethods: IdentifierType[] }> {
    try {
      const hasBoth = (await this.getPinSetValue()) === '2' && this.tokens.secret !== null;
      return { authMethods: hasBoth ? ['PIN', 'FINGERPRINT'] : ['PIN'] };
    } catch (error) {
      return { error, authMethods: [] };
    }
  }

  setSecret(pin: string): void {
    this.tokens = { ...this.tokens, secret: pin };
  }

  /** Signs in as the login pages do, but opens nothing. A second call joins the one under way. */
  startLogin(identifierType: IdentifierType): Promise<void> {
    this.login ??= this.signIn(identifierType).finally(() => {
      this.login = undefined;
    });
    return this.login;
  }

  /** Asks within the session whether the secret is right: 200 or 401. */
  async startInAppLogin(identifierType: IdentifierType, extra: Record<string, unknown> = {}) {
    try {
      return await new VynAuthAPIService(API_URLS.inAppLoginUrl, {
        method: 'POST',
        body: { ...(await loginBody(identifierType, this.tokens)), ...extra },
        successResp: [200, 401],
        validator: VynAuthAPIService.inAppLoginValidator,
      }).sendRequest();
    } catch (error) {
      throw catchAndThrowVynAuth(error, 'inApplogin');
    }
  }

  reset(): void {
    this.tokens = none;
  }

  /** Rejects when the customer cancels or isn't recognised; the PIN is the way round. */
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
    // A `reset` meanwhile must not change what this login is about.
    const { tokens } = this;
    const newAuthToken = await this.logIn(identifierType, tokens);
    const { customerNo, sessionId } = await this.authorize(tokens.authToken, newAuthToken);
    authSession.sessionId = sessionId;
    // The customer is signed in, whatever becomes of the rest.
    if (customerNo) await keepCustomerNo(customerNo).catch(() => {});
    checkNotificationPermission(customerNo);
  }

  private async logIn(identifierType: IdentifierType, tokens: Credentials): Promise<string> {
    try {
      if ((await phoneTokens.readForLogin()) === 'full') {
        const errorCode = 'PHONE_FULL';
        throw createQuorvelAuthError('The phone has no space', errorNames.LogicFailed, { errorCode });
      }
      const authToken = VynAuthAPIService.loginValidator(await sendLogIn(identifierType, tokens));
      const fingerPrintPin = identifierType === 'FINGERPRINT' ? tokens.secret : null;
      await phoneTokens.write({ authToken, fingerPrintPin });
      return authToken;
    } catch (error) {
      throw catchAndThrowVynAuth(error, 'login');
    }
  }

  private async authorize(oldAuthToken: string | null, newAuthToken: string) {
    try {
      return VynAuthAPIService.authorizeValidator(await sendAuthorize(oldAuthToken, newAuthToken));
    } catch (error) {
      throw catchAndThrowVynAuth(error, 'authorize');
    }
  }

  // Offered, and used by no page.

  static readonly AuthTypes = Object.freeze({ PIN: 'PIN', FINGERPRINT: 'FINGERPRINT' });
  static readonly Events = Object.freeze({ AUTH_SUCCESS: 'AUTH_SUCCESS' });
}
