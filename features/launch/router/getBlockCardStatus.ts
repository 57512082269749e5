/*
 * Turns the codes that restrict an account into cards with texts and puts them into the router
 * state. Most of the work is in telling KYD from the other codes: those bring their texts along,
 * while KYD needs a second request whose status selects texts from `KydStatusCases`. Failures of
 * either request go to `reportSideLoad`, and a failed second request costs only the KYD card.
 */
import { required } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { objectAt, objectsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { BLOCK_CODES, type BlockCodeCard, KydStatusCases } from '../../../shared/kyc-hub/KydStatusCases';
import { readCuring } from '../../../shared/kyc-hub/readCuring';
import { reportSideLoad } from '../../../shared/launch/router/reportSideLoad';
import { useRouterState } from '../../../shared/launch/router/useRouterState';

/**
 * Reason why an account is restricted, with texts for the customer. If the reason is "KYD" (the customer must repeat
 * KYC), `fetchCuringStatus` returns the texts.
 */
type BlockCode = Record<string, unknown>;

const service = services.ExploreDashboard;

/** Fetches the reasons why the account is restricted. `BlockCodeModal` shows them. */
export async function getBlockCardStatus(): Promise<void> {
  try {
    const blockCodes = await new APIService(API_URLS.getBlockCodes, {
      service,
      customHeaders: { 'network-mode': 'VISA' },
      validator: (answer) => required(objectsAt('blockCodes', answer), 'blockCodes'),
    }).sendRequest();
    const cards = await checkForKYDBlockCode(blockCodes);
    // Null means that there is nothing to show, so an empty list is never stored. After an error
    // this line is skipped and the earlier value stays.
    useRouterState.setState({ blockCodeData: cards.length > 0 ? cards : null });
  } catch (error) {
    reportSideLoad('getBlockCardStatus', error);
  }
}

async function checkForKYDBlockCode(blockCodes: BlockCode[]): Promise<BlockCodeCard[]> {
  const isCurable = ({ blockCode }: BlockCode) => blockCode === BLOCK_CODES.KYD;
  const cards = blockCodes.flatMap((code): BlockCodeCard[] => {
    const additionalDetails = objectAt('additionalDetails', code);
    // The texts aren't validated here, because `BlockCodeModal` validates them.
    return additionalDetails && !isCurable(code) ? [{ additionalDetails }] : [];
  });
  // Several KYD codes still lead to one request and one card, which comes after the other cards.
  const curing = blockCodes.some(isCurable) ? await fetchCuringStatus() : undefined;
  // Only an explicit `show: false` hides a card. A card without the field stays.
  return [...cards, ...(curing ? [curing] : [])].filter(
    ({ additionalDetails }) => additionalDetails.show !== false,
  );
}

async function fetchCuringStatus(): Promise<BlockCodeCard | undefined> {
  try {
    const { status, captureLink } = required(await readCuring(), 'automatedCuringStatus');
    const details = KydStatusCases[status]?.additionalDetails;
    if (!details) return undefined;
    // Without a link the card has no buttons. With one, each action is copied before its target is
    // set, so the shared table `KydStatusCases` keeps its own values.
    const lead = captureLink
      ? details.cta?.map((action) => ({ ...action, redirectValue: captureLink }))
      : undefined;
    return { additionalDetails: { ...details, cta: lead } };
  } catch (error) {
    reportSideLoad('fetchCuringStatus', error);
    return undefined;
  }
}
