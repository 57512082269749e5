import { stringAt } from '../../../../core/helpers/lookups';
import { multiChangeState } from '../../../../core/stores/changeState';
import { createSessionStore } from '../../../../core/stores/createSessionStore';
import { toast } from '../../../../platform/toast';
import type { IdentifierType } from '../../../../shared/launch/signIn/loginBody';
import { PHONE_IS_FULL } from '../../../../shared/launch/signIn/phoneTokens';
import { VynAuth } from '../../../../shared/launch/signIn/VynAuth';

interface AuthState {
  /** Null until it is known how the customer can prove who they are. */
  selectedAuthMethod: IdentifierType | null;
  availableAuthMethods: readonly IdentifierType[];
  isAuthenticating: boolean;
  hidePassword: boolean;
  /** The digits typed so far. */
  pinVerify: string;
}

interface AuthActions {
  changeState(changes: Partial<AuthState>): void;
  multiChange(changes: Partial<AuthState>): void;
  initLogin(): Promise<void>;
  onPinEntered(digits: string): void;
  /** Signs in again and announces it on the channel of `VynAuth`. */
  startAuth(): Promise<void>;
  /** Confirms one request. Null when that failed; the caller ends the state of confirming. */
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
  ATTEMPT_EXCEEDED: 'Too many attempts. Please try again later',
  REQUIRE_SIM_BINDING: 'Please verify your mobile number first',
  PHONE_FULL: PHONE_IS_FULL,
};

/** How the customer proves who they are within the approval sheet. */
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
      // No method is selected; a caller who asked sees that.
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
      toast.show(reasons[stringAt('data.errorCode', error) ?? ''] ?? 'Please try after sometime', 'long');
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
