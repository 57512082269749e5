import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { type PennyDrop, pennyDropValidator } from './pennyDrop';
import type { AccountPurpose } from './proveAccount';
import { sendRupee } from './sendRupee';

interface UpiIdToProve {
  vpa: string;
  feature: AccountPurpose;
  /** Id of the landlord who owns the UPI ID. Undefined if the UPI ID belongs to the customer. */
  id?: string;
}

/** Verifies who owns a UPI ID. If the result is unknown, shows a message and resolves with undefined. */
export function proveUpiId(
  upiId: UpiIdToProve,
  isListed: () => Promise<boolean>,
): Promise<PennyDrop | undefined> {
  const request = new APIService(API_URLS.pennyDropUpiV2, {
    method: 'POST',
    body: { ...upiId, dropPenny: true },
    validator: pennyDropValidator,
  });
  const { vpa, feature, id } = upiId;
  return sendRupee({
    id: `${vpa} ${feature} ${id}`,
    send: () => request.sendRequest(),
    operation: 'pennyVerification in PennyDropDetails',
    find: async () => ((await isListed()) ? { status: true, nameMatched: true } : undefined),
    name: vpa,
  });
}
