import { answerOfPhone } from '../../../core/storage/answerOfPhone';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import type { TokenObject } from './TokenObject';

const KEY = 'TOKEN_OBJECT';

/** Error text if the phone has no free space for the next token. */
export const PHONE_IS_FULL = 'Your phone’s storage may be full. Please delete some files and try again.';

/** Tokens that the backend expects, but that couldn't be written to the phone yet. */
let unwritten: TokenObject | null = null;

async function store(tokens: TokenObject): Promise<void> {
  await SecuredStore.set(KEY, tokens);
  if (unwritten === tokens) unwritten = null;
}

/** Tokens for the next login on this phone. */
export const phoneTokens = {
  /** Returns null if no customer has signed up on this phone. */
  read: async (): Promise<TokenObject | null> =>
    unwritten ?? answerOfPhone(SecuredStore.get<TokenObject>(KEY)),

  write(tokens: TokenObject): Promise<void> {
    unwritten = tokens;
    return store(tokens);
  },

  /**
   * Returns the tokens for a login, after checking that the phone can write them. The backend only accepts the next
   * token after a login, so a phone that can't store it could never sign in again. Returns "full" if the phone can't
   * write.
   */
  async readForLogin(): Promise<TokenObject | null | 'full'> {
    const tokens = await phoneTokens.read();
    if (!tokens) return null;
    return answerOfPhone(store(tokens)).then(
      () => tokens,
      () => 'full',
    );
  },
};
