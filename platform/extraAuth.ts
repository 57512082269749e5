import type { AccountProvider } from './accountChooser';
import { type Credential, identity } from './identity';
import { PlatformError } from './PlatformError';
import { thirdPartyConfig } from './thirdPartyConfig';

export interface ProvenAccount {
  email: string | null;
  uid: string | null;
}

/**
 * Login with a Microsoft or Yahoo account. `email` and `uid` are null if the customer cancels or the account has no
 * verified email address.
 */
export interface ExtraAuth {
  invokeMicrosoftAuth(): Promise<ProvenAccount>;
  invokeYahooAuth(): Promise<ProvenAccount>;
}

const nobody: ProvenAccount = { email: null, uid: null };

async function prove(
  providerId: Credential['providerId'],
  provider: AccountProvider,
): Promise<ProvenAccount> {
  const { chooseAccount } = await import('./accountChooser');
  const tokens = await chooseAccount(provider).catch((error) => {
    // Returns null if the customer has closed the provider's page, because that isn't an error.
    if (error instanceof PlatformError && error.kind === 'cancelled') return null;
    throw error;
  });
  if (!tokens) return nobody;
  const { email, uid, emailVerified } = await identity.signIn({ providerId, ...tokens });
  return emailVerified ? { email, uid } : nobody;
}

export const extraAuth: ExtraAuth = {
  invokeMicrosoftAuth: () =>
    prove('microsoft.com', {
      clientId: thirdPartyConfig.microsoftClientId,
      // Accepts only personal accounts, because companies and schools can give their members any email address.
      authorizationEndpoint: 'https://login.microsoftonline.com/consumers/oauth2/v2.0/authorize',
      tokenEndpoint: 'https://login.microsoftonline.com/consumers/oauth2/v2.0/token',
    }),
  invokeYahooAuth: () =>
    prove('yahoo.com', {
      clientId: thirdPartyConfig.yahooClientId,
      authorizationEndpoint: 'https://api.login.yahoo.com/oauth2/request_auth',
      tokenEndpoint: 'https://api.login.yahoo.com/oauth2/get_token',
    }),
};
