import { createQuery } from '../../../core/requests/createQuery';
import { TokenApiViewModel } from '../../../shared/card-issuance/tokens/TokenApiViewModel';

/** Tokens of the customer's cards, one per merchant. Invalidate this query after changing a token. */
export const tokenList = createQuery({ request: TokenApiViewModel.getAllToken });
