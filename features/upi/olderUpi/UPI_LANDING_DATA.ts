import { arrayAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { createGlobalState } from '../../../core/records/createGlobalState';
import { askPsp, pspDevice } from './askPsp';

interface PendingRequestEntry {
  PenTxnId: string;
  PenPayeeName: string;
  PenPayeeVirAddress: string;
  PenAmount: string;
  PenRemarks: string;
}
interface RecentMerchantEntry {
  payeeVpa: string;
  payeeName: string;
}

const sampleNames = ['Meadow Dairy', 'Harbour Cabs', 'Lantern Books', 'Summit Gym', 'Coral Cafe'];
const samples = () => ({
  pendingRequests: sampleNames.map(
    (PenPayeeName, index): PendingRequestEntry => ({
      PenTxnId: `QVS${String(index).padStart(32, '0')}`,
      PenPayeeName,
      PenPayeeVirAddress: '',
      PenAmount: '0.00',
      PenRemarks: '',
    }),
  ),
  recentMerchants: sampleNames
    .slice(1)
    .map((payeeName): RecentMerchantEntry => ({ payeeName, payeeVpa: '' })),
});

/**
 * Pending collect requests and recently paid payees. Until the backend's data is loaded, both lists contain sample
 * entries, which can't be paid.
 */
export const UPI_LANDING_DATA = createGlobalState(samples);

/** Returns true if an entry is a sample entry. Sample entries have an empty UPI ID (`vpa`). */
export const isSample = (vpa: string) => vpa === '';

/** Refetches the collect requests and the recently paid payees. A list that can't be loaded keeps its content. */
export async function refreshLanding(): Promise<void> {
  await Promise.all([getPendingRequests(), getRecentMerchants()]);
}

/**
 * Refetches the collect requests. Returns true if the given request is still pending, or undefined if the list can't be
 * loaded.
 */
export async function isAskedFor(txnId?: string): Promise<boolean | undefined> {
  const isRead = await getPendingRequests();
  return isRead ? UPI_LANDING_DATA.pendingRequests.some(({ PenTxnId }) => PenTxnId === txnId) : undefined;
}

/** Fetches the collect requests. Returns false if they can't be loaded. */
async function getPendingRequests(): Promise<boolean> {
  const { status, data } = await askPsp('viewPendingRequests', pspDevice);
  if (status !== 200 || !arrayAt('', data)) return false;
  UPI_LANDING_DATA.pendingRequests = (objectsAt('', data) ?? []).flatMap((entry) => {
    const text = (name: keyof PendingRequestEntry) => stringAt(name, entry) ?? '';
    const request = {
      PenTxnId: text('PenTxnId'),
      PenPayeeName: text('PenPayeeName'),
      PenPayeeVirAddress: text('PenPayeeVirAddress'),
      PenAmount: text('PenAmount'),
      PenRemarks: text('PenRemarks'),
    };
    return request.PenTxnId && request.PenPayeeVirAddress ? [request] : [];
  });
  return true;
}

async function getRecentMerchants(): Promise<void> {
  const { status, data } = await askPsp('fetchRecentMerchants', { ...pspDevice, limit: 10 });
  if (status !== 200 || !arrayAt('', data)) return;
  UPI_LANDING_DATA.recentMerchants = (objectsAt('', data) ?? []).flatMap((entry) => {
    const payeeVpa = stringAt('payeeVpa', entry);
    return payeeVpa ? [{ payeeVpa, payeeName: stringAt('payeeName', entry) ?? payeeVpa }] : [];
  });
}
