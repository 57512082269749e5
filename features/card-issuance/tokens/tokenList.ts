import { createQuery } from '../../../core/requests/createQuery';
import { TokenApiViewModel } from '../../../shared/card-issuance/tokens/TokenApiViewModel';

/** Card tokens that merchants have saved. Invalidate this query after a token was added or deleted. */
export const tokenList = createQuery({ request: TokenApiViewModel.getAllToken });
