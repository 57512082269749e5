import { createReading } from '../../../core/requests/createReading';
import { TokenApiViewModel } from '../../../shared/card-issuance/tokens/TokenApiViewModel';

/** The merchants that hold a token of the customer's cards. A page that changes one marks it as old. */
export const tokenList = createReading({ request: TokenApiViewModel.getAllToken });
