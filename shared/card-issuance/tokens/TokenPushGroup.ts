import { objectsAt, stringAt } from '../../../core/helpers/lookups';

/** Result of saving the card at a merchant. */
export type TokenPushStatus = 'SUCCESS' | 'PENDING' | 'FAILURE' | 'ALREADY_TOKENIZED';

interface PushResult {
  merchantName: string;
  logoUrl?: string;
}

export interface TokenPushGroup {
  status: TokenPushStatus;
  title: string;
  infoText?: string;
  data: PushResult[];
}

const infoText =
  'Could not save your card on this platform due to some technical error. Try again later or add manually in the merchant app';

const groups: readonly (Omit<TokenPushGroup, 'data'> & { codes: readonly string[] })[] = [
  { status: 'SUCCESS', title: 'SUCCESS', codes: ['SUCCESS'] },
  { status: 'PENDING', title: 'PENDING', codes: ['PENDING'], infoText },
  { status: 'FAILURE', title: 'FAILED', codes: ['FAILED', 'FAILURE'], infoText },
];

/**
 * Groups the merchants by the result of saving the card: success, pending or failed. Merchants that had already saved
 * the card before are left out.
 */
export function groupPushResults(answer: unknown): TokenPushGroup[] {
  const results = objectsAt('merchants', answer) ?? [];
  return groups
    .map(({ codes, ...group }) => ({
      ...group,
      data: results
        .filter((result) => codes.includes(stringAt('statusCode', result) ?? ''))
        .map((result) => ({
          merchantName: stringAt('merchantName', result) ?? 'Merchant',
          logoUrl: stringAt('logoUrl', result),
        })),
    }))
    .filter(({ data }) => data.length > 0);
}
