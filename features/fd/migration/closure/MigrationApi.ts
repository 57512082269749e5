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
    // For this request, status 401 doesn't mean that the session has expired. If the session has expired nevertheless,
    // the next request shows the dialog to log in.
    hasOwn401: true,
  }).sendRequest();

const showErrorToast = (error: unknown): void => {
  if (!isSessionExpired(error)) toast.show('Please try after some time', 'long');
};

/** Bank accounts to which the FD of the old credit card can be refunded. */
export const refundAccounts = createQuery({
  request: () =>
    new MigrationApiService(API_URLS.fdRefundBankList, {
      validator: MigrationApiService.fdRefundBankListValidator,
    }).sendRequest(),
});

export const MigrationApi = {
  /** Returns the balance of the customer's old credit card, or false if it can't be loaded. */
  getBalance: (): Promise<MigrationBalance | false> => readBalance().catch(() => false as const),

  /**
   * Blocks the customer's old credit card permanently. Returns false if the backend refuses. Returns true if the result
   * is unknown, because the page then refetches the card's status.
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

  /**
   * Fetches the closed FDs of the customer's old credit card. If they can't be loaded, shows an error and returns null.
   */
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
