import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { createQuery } from '../../../../core/requests/createQuery';
import { sendOnce } from '../../../../core/requests/sendOnce';
import { toast } from '../../../../platform/toast';
import { MigrationApiService, type MigrationBalance, type OldDeposit } from './MigrationApiService';

export type { MigrationBalance, OldDeposit, PendingTask, RefundAccount } from './MigrationApiService';

const readBalance = (): Promise<MigrationBalance> =>
  new MigrationApiService(API_URLS.getBalance, {
    validator: MigrationApiService.checkMigrationBalance_Validator,
    // Like every other failure: the next request asks to sign in.
    hasOwn401: true,
  }).sendRequest();

const showErrorToast = (error: unknown): void => {
  if (!isSessionExpired(error)) toast.show('Please try after sometime', 'long');
};

/** Where the rest of the deposit can go. The page asks for it beside the balance. */
export const refundAccounts = createQuery({
  request: () =>
    new MigrationApiService(API_URLS.fdRefundBankList, {
      validator: MigrationApiService.fdRefundBankListValidator,
    }).sendRequest(),
});

export const MigrationApi = {
  /** False where it can't be read. */
  getBalance: (): Promise<MigrationBalance | false> => readBalance().catch(() => false as const),

  /**
   * Blocks the old card, for good. False: the backend has refused it. Where nobody knows yet, the page reads what holds
   * with the balance.
   */
  async applyBlockCode(): Promise<boolean> {
    const sent = await sendOnce({
      id: 'block of the old card',
      send: () => new MigrationApiService(API_URLS.blockCard, { validator: () => true }).sendRequest(),
      find: async () => (await readBalance()).isBlocked || undefined,
      texts: { made: 'Your old card is blocked', notMade: 'We couldn’t block your old card' },
    });
    if (sent.is === 'refused') showErrorToast(sent.error);
    return sent.is !== 'refused';
  },

  /** What became of the old card's deposits; null where that can't be read, which the customer was told. */
  getFdDetailsData: (tenantId: string | number, productCode: string): Promise<OldDeposit[] | null> =>
    new MigrationApiService(API_URLS.fdDetails, {
      customHeaders: { 'tenant-id': tenantId, 'product-code': productCode },
      validator: MigrationApiService.fdDetailsValidator,
    })
      .sendRequest()
      .catch((error) => {
        showErrorToast(error);
        return null;
      }),
};
