import { answerOfPhone } from '../../../core/storage/answerOfPhone';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import type { TokenObject } from './TokenObject';

const KEY = 'TOKEN_OBJECT';

/** Error text if the phone has no space to store the token for the next login. */
export const PHONE_IS_FULL = 'Your phone’s storage may be full. Please delete some files and try again.';

/** Copy of the tokens for the next login, in case the phone can't store them. Null as soon as the tokens are stored. */
let unwritten: TokenObject | null = null;

async function store(tokens: TokenObject): Promise<void> {
  await SecuredStore.set(KEY, tokens);
  if (unwritten === tokens) unwritten = null;
}

export const phoneTokens = {
  /** Returns null if no customer has signed up on this phone. */
  read: async (): Promise<TokenObject | null> =>
    unwritten ?? answerOfPhone(SecuredStore.get<TokenObject>(KEY)),

  write(tokens: TokenObject): Promise<void> {
    unwritten = tokens;
    return store(tokens);
  },

  /**
   * Returns the tokens for a login, or "full" if the phone can't write to its storage. Each login replaces the token,
   * so a phone that can't store the next token could never log in again.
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
