import { stringAt } from '../../../../core/helpers/lookups';
import { multiChangeState } from '../../../../core/stores/changeState';
import { createSessionStore } from '../../../../core/stores/createSessionStore';
import { toast } from '../../../../platform/toast';
import type { IdentifierType } from '../../../../shared/launch/signIn/loginBody';
import { PHONE_IS_FULL } from '../../../../shared/launch/signIn/phoneTokens';
import { VynAuth } from '../../../../shared/launch/signIn/VynAuth';

interface AuthState {
  /**
   * Login method that the approval sheet shows. Null until the available methods are loaded, or if they can't be read.
   */
  selectedAuthMethod: IdentifierType | null;
  availableAuthMethods: readonly IdentifierType[];
  isAuthenticating: boolean;
  hidePassword: boolean;
  /** Digits of the PIN that the customer has typed so far. */
  pinVerify: string;
}

interface AuthActions {
  changeState(changes: Partial<AuthState>): void;
  multiChange(changes: Partial<AuthState>): void;
  initLogin(): Promise<void>;
  onPinEntered(digits: string): void;
  /** Logs in again. If the login succeeds, `VynAuth` emits `AUTH_SUCCESS`. */
  startAuth(): Promise<void>;
  /**
   * Sends one authentication request. Returns null if the request failed; the caller must then reset
   * `isAuthenticating`.
   */
  startInAppAuth(extra?: Record<string, unknown>): Promise<{ data: unknown; status: number } | null>;
  resetState(): void;
}

const PIN_LENGTH = 4;

const initialState = (): AuthState => ({
  selectedAuthMethod: null,
  availableAuthMethods: [],
  isAuthenticating: false,
  hidePassword: true,
  pinVerify: '',
});

const reasons: Record<string, string | undefined> = {
  WRONG_CODE: 'Wrong Code, Not able to verify',
  ATTEMPT_EXCEEDED: 'You have tried too many times. Please try again later',
  REQUIRE_SIM_BINDING: 'Please verify your mobile number first',
  PHONE_FULL: PHONE_IS_FULL,
};

/** Store for the login inside the approval sheet: the login method, the typed PIN and the requests. */
export const useAuthHook = createSessionStore<AuthState & AuthActions>((set, get) => ({
  ...initialState(),
  changeState: (changes) => set(changes),
  multiChange: (changes) => set((state) => multiChangeState(state, changes)),
  resetState: () => set(initialState()),

  async initLogin() {
    try {
      const { error, authMethods } = await (await new VynAuth().init()).getAuthMethods();
      if (error) return;
      const hasBiometrics = authMethods.includes('FINGERPRINT');
      set({
        availableAuthMethods: authMethods,
        selectedAuthMethod: hasBiometrics ? 'FINGERPRINT' : 'PIN',
      });
    } catch {
      // `selectedAuthMethod` stays null if the login methods can't be loaded. The caller of `initLogin` then closes the
      // approval sheet.
    }
  },

  onPinEntered(pinVerify) {
    set({ pinVerify });
    if (pinVerify.length >= PIN_LENGTH) get().startAuth();
  },

  async startAuth() {
    const { selectedAuthMethod, isAuthenticating, pinVerify } = get();
    if (!selectedAuthMethod || isAuthenticating) return;
    set({ isAuthenticating: true });
    const vynAuth = new VynAuth();
    try {
      await vynAuth.init();
      if (selectedAuthMethod === 'PIN') vynAuth.setSecret(pinVerify);
      await vynAuth.startLogin(selectedAuthMethod);
      vynAuth.eventSubscriber.emitEvent('AUTH_SUCCESS');
      get().resetState();
    } catch (error) {
      toast.show(reasons[stringAt('data.errorCode', error) ?? ''] ?? 'Please try after some time', 'long');
      set({ isAuthenticating: false, pinVerify: '' });
    } finally {
      vynAuth.reset();
    }
  },

  async startInAppAuth(extra = {}) {
    set({ isAuthenticating: true });
    const { selectedAuthMethod } = get();
    try {
      return selectedAuthMethod && (await new VynAuth().startInAppLogin(selectedAuthMethod, { ...extra }));
    } catch {
      return null;
    }
  },
}));
