import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkForKey } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { crashReports } from '../../../platform/crashReports';
import { BLOCK_CODES, type BlockCodeCard, KydStatusCases } from '../../kyc-hub/KydStatusCases';
import { useRouterState } from './useRouterState';

/** A restriction of the account. The backend sends the texts with it, but for those that can be cured. */
type BlockCode = Partial<BlockCodeCard> & { blockCode?: string };

interface Curing {
  automatedCuringStatus: string;
  /** The page on which the customer lifts the restriction. */
  captureLink: string;
}

const failed = (message: string) =>
  createQuorvelError(message, services.ExploreDashboard, errorNames.ValidatorFailed);

const listValidator =
  <T>(key: string, message: string) =>
  (answer: unknown): T[] => {
    const list = checkForKey<T[]>(key, answer, true);
    if (!Array.isArray(list)) throw failed(message);
    return list;
  };

/** Tells the customer of a restricted account what is wrong and what helps. */
export async function getBlockCardStatus(): Promise<void> {
  try {
    const blockCodes = await new APIService(API_URLS.getBlockCodes, {
      customHeaders: { 'network-mode': 'VISA' },
      validator: listValidator<BlockCode>('blockCodes', 'Block codes api fail'),
    }).sendRequest();
    const cards = await checkForKYDBlockCode(blockCodes);
    useRouterState.setState({ blockCodeData: cards.length > 0 ? cards : null });
  } catch (error) {
    crashReports.record(`Error in getBlockCardStatus in StatusScreen ${error}`);
  }
}

async function checkForKYDBlockCode(blockCodes: BlockCode[]): Promise<BlockCodeCard[]> {
  const isCurable = ({ blockCode }: BlockCode) => blockCode === BLOCK_CODES.KYD;
  const cards = blockCodes.flatMap((code) =>
    code.additionalDetails && !isCurable(code) ? [{ additionalDetails: code.additionalDetails }] : [],
  );
  const curing = blockCodes.some(isCurable) ? await fetchCuringStatus() : undefined;
  return [...cards, ...(curing ? [curing] : [])].filter(
    ({ additionalDetails }) => additionalDetails.show !== false,
  );
}

async function fetchCuringStatus(): Promise<BlockCodeCard | undefined> {
  try {
    const [{ automatedCuringStatus, captureLink }] = await new APIService(API_URLS.getBlockCodesCuring, {
      validator: listValidator<Curing>('data', 'Block codes curing status api fail'),
    }).sendRequest();
    const details = KydStatusCases[automatedCuringStatus]?.additionalDetails;
    if (!details) return undefined;
    const cta = details.cta?.map((action) => ({ ...action, redirectValue: captureLink }));
    return { additionalDetails: { ...details, cta } };
  } catch (error) {
    crashReports.record(`Error in fetchCuringStatus in StatusScreen ${error}`);
    return undefined;
  }
}
