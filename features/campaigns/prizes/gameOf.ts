import { arrayAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { oneOrMoreAt } from './Prize';

/** Campaign in which customers can buy prizes with reward points: a slot machine, or prize chests. */
export interface Game {
  uid: string;
  name: string;
  /** Price of one prize in reward points. 0 if prizes are free. */
  perWinCost: number;
  maximumWins: number;
  isPointBased: boolean;
  terms: string[];
  /** Untyped additional data of the campaign, such as image URLs. */
  appData: Record<string, unknown>;
}

/**
 * Parses a campaign with a slot machine or prize chests. Returns undefined if the campaign has no id, because the app
 * couldn't open any prizes then.
 */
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
