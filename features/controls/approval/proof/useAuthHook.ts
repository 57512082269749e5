import { checkInNested } from '../../../../core/helpers/lookups';
import { createStore } from '../../../../core/stores/createStore';
import {
  createMethods,
  multiStateChange,
  type StoreAccess,
  stateChangeOf,
} from '../../../../core/stores/storeHelpers';
import { toast } from '../../../../platform/toast';
import type { IdentifierType } from '../../../launch/signIn/loginBody';
import { VynAuth } from '../../../launch/signIn/VynAuth';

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

type Store = StoreAccess<AuthState & AuthActions>;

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
};

const initLogin =
  ({ set }: Store) =>
  async () => {
    try {
      const { error, authMethods } = await (await new VynAuth().init()).getAuthMethods();
      if (error) return;
      const hasBiometrics = authMethods.includes('FINGERPRINT');
      set(() => ({
        availableAuthMethods: authMethods,
        selectedAuthMethod: hasBiometrics ? 'FINGERPRINT' : 'PIN',
      }));
    } catch {
      // No method is selected; whoever asked sees that.
    }
  };

const onPinEntered =
  ({ set, get }: Store) =>
  (pinVerify: string) => {
    set(() => ({ pinVerify }));
    if (pinVerify.length >= PIN_LENGTH) get().startAuth();
  };

const startAuth =
  ({ set, get }: Store) =>
  async () => {
    const { selectedAuthMethod, isAuthenticating, pinVerify } = get();
    if (!selectedAuthMethod || isAuthenticating) return;
    set(() => ({ isAuthenticating: true }));
    const vynAuth = new VynAuth();
    try {
      await vynAuth.init();
      if (selectedAuthMethod === 'PIN') vynAuth.setSecret(pinVerify);
      await vynAuth.startLogin(selectedAuthMethod);
      vynAuth.eventSubscriber.emitEvent('AUTH_SUCCESS');
      get().resetState();
    } catch (error) {
      const errorCode = checkInNested<string>('data.errorCode', error, true) ?? '';
      toast.show(reasons[errorCode] ?? 'Please try after sometime', 'long');
      set(() => ({ isAuthenticating: false, pinVerify: '' }));
    } finally {
      vynAuth.reset();
    }
  };

const startInAppAuth =
  ({ set, get }: Store) =>
  async (extra: Record<string, unknown> = {}) => {
    set(() => ({ isAuthenticating: true }));
    const { selectedAuthMethod } = get();
    try {
      return selectedAuthMethod && (await new VynAuth().startInAppLogin(selectedAuthMethod, { ...extra }));
    } catch {
      return null;
    }
  };

const resetState =
  ({ set }: Store) =>
  () =>
    set(initialState);

/** How the customer proves who they are within the approval sheet. */
export const useAuthHook = createStore<AuthState & AuthActions>((set, get) => ({
  ...initialState(),
  ...createMethods(
    { set, get },
    {
      changeState: stateChangeOf<AuthState>,
      multiChange: multiStateChange<AuthState>,
      initLogin,
      onPinEntered,
      startAuth,
      startInAppAuth,
      resetState,
    },
  ),
}));
