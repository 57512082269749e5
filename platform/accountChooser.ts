import { applicationId } from 'expo-application';
import { AuthRequest, exchangeCodeAsync } from 'expo-auth-session';
import { maybeCompleteAuthSession } from 'expo-web-browser';
import { PlatformError } from './PlatformError';

export interface AccountProvider {
  clientId: string | undefined;
  authorizationEndpoint: string;
  tokenEndpoint: string;
}

export interface AccountTokens {
  idToken: string;
  accessToken: string;
}

maybeCompleteAuthSession();

/**
 * Lets the customer choose an account on the provider's login page, and returns its tokens. Uses OpenID Connect with
 * PKCE, so that the app contains no client secret.
 */
export async function chooseAccount(provider: AccountProvider): Promise<AccountTokens> {
  const { clientId, authorizationEndpoint, tokenEndpoint } = provider;
  if (!clientId) throw new PlatformError('missing', 'The client id of the account provider is missing');
  const redirectUri = `${applicationId}:/oauthredirect`;
  const request = new AuthRequest({
    clientId,
    redirectUri,
    scopes: ['openid', 'email', 'profile'],
    extraParams: { prompt: 'select_account' },
  });
  // With `createTask: false`, Android doesn't show the login page of an earlier attempt again.
  const answer = await request.promptAsync({ authorizationEndpoint }, { createTask: false });
  if (answer.type === 'cancel' || answer.type === 'dismiss') throw new PlatformError('cancelled');
  if (answer.type === 'locked') throw new PlatformError('inProgress');
  const code = answer.type === 'success' ? answer.params.code : undefined;
  if (!code) throw new PlatformError('other', `Account chooser: ${answer.type}`);
  const { idToken, accessToken } = await exchangeCodeAsync(
    { clientId, redirectUri, code, extraParams: { code_verifier: request.codeVerifier ?? '' } },
    { tokenEndpoint },
  );
  if (!idToken) throw new PlatformError('other', 'The account provider returned no identity token');
  return { idToken, accessToken };
}
