import { checkInNested } from '../../../core/helpers/lookups';
import { isTrue } from '../../paymentSdk/sdkMessages';
import { createAccountAdding } from '../adding/createAccountAdding';
import type { LinkableAccount } from '../linking/linkableAccounts';

export const supportsLite = ({ account }: LinkableAccount): boolean =>
  isTrue(checkInNested('supportedFeatures.lite', account, true));

/** Returns the hint in the account list for an account that doesn't support UPI Lite. */
export const refusalInList = (account: LinkableAccount): string | undefined =>
  supportsLite(account) ? undefined : 'UPI Lite not supported';

/** Store for linking a bank account that supports UPI Lite. */
export const useLiteAdding = createAccountAdding({
  searching: (bank) => ({
    title: 'Getting linked bank accounts',
    subTitle: `We are getting your account details linked to ${bank}`,
  }),
  notFound: 'Unable to fetch bank accounts',
  linking: { title: 'Linking to UPI', subTitle: 'Linking your account with your registered phone number' },
  linked: ({ vpa, account: { bankName = '', maskedAccountNumber = '' } }) => ({
    title: 'Account linked successfully.',
    subTitle: `Your account ${bankName} ${maskedAccountNumber} is linked successfully to ${vpa}`,
  }),
  refusalOf: (account) => (supportsLite(account) ? undefined : 'UPI Lite is not supported for this account.'),
});
