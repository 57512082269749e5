import { arrayAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { oneOrMoreAt } from './Prize';

/** Campaign whose prizes can be bought with reward points. */
export interface Game {
  uid: string;
  name: string;
  /** Price of one prize in points. 0 if the campaign has no price. */
  perWinCost: number;
  /** Maximum number of prizes for one customer. */
  maximumWins: number;
  isPointBased: boolean;
  terms: string[];
  /** Further campaign data for the app. */
  appData: Record<string, unknown>;
}

/** Parses a game. Returns undefined for a campaign without an id, because no prize could be opened there. */
export function gameOf(campaign: unknown): Game | undefined {
  const uid = stringAt('uid', campaign);
  if (!uid) return undefined;
  const appData = objectAt('additionalData.appAdditionalData', campaign) ?? {};
  return {
    uid,
    name: stringAt('name', campaign) ?? '',
    perWinCost: Math.max(0, amountAt('perWinCost', appData) ?? 0),
    maximumWins: amountAt('maximumWins', appData) ?? 0,
    isPointBased: (arrayAt('campaignEntryModes', appData) ?? []).includes('POINT'),
    terms: oneOrMoreAt('terms', appData),
    appData,
  };
}
