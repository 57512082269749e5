import { arrayAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { oneOrMoreAt } from './Prize';

/** A campaign whose prizes can be bought with points. */
export interface Game {
  uid: string;
  name: string;
  /** What one costs; 0 where it says nothing of it. */
  perWinCost: number;
  /** How many the customer may win in all. */
  maximumWins: number;
  isPointBased: boolean;
  terms: string[];
  /** What the campaign tells the app besides. */
  appData: Record<string, unknown>;
}

/** Nothing for a campaign without an id: nobody could play in it. */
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
