import { createQuery } from '../../../core/requests/createQuery';
import { TokenApiViewModel } from '../../../shared/card-issuance/tokens/TokenApiViewModel';

/** The merchants that hold a token of the customer's cards. A page that changes one marks it as old. */
export const tokenList = createQuery({ request: TokenApiViewModel.getAllToken });
