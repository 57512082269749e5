import { answerOfPhone } from '../../../core/storage/answerOfPhone';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import type { TokenObject } from './TokenObject';

const KEY = 'TOKEN_OBJECT';

/** What a customer reads whose phone has no space for the next token. */
export const PHONE_IS_FULL = 'We couldn’t save this on your phone. Free up some space and try again.';

/** What the backend expects and the phone couldn't write. */
let unwritten: TokenObject | null = null;

async function store(tokens: TokenObject): Promise<void> {
  await SecuredStore.set(KEY, tokens);
  if (unwritten === tokens) unwritten = null;
}

/** What this phone signs in with. */
export const phoneTokens = {
  /** Null where nobody has signed up. */
  read: async (): Promise<TokenObject | null> =>
    unwritten ?? answerOfPhone(SecuredStore.get<TokenObject>(KEY)),

  write(tokens: TokenObject): Promise<void> {
    unwritten = tokens;
    return store(tokens);
  },

  /**
   * For a login, after which the backend takes only the next token: a phone that can't write that one would never sign
   * in again. "full": it can't write the present one either.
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
