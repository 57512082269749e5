import { checkForAllKeys } from '../../../core/helpers/lookups';
import { logAppsFlyerEvent } from '../../../core/logging/logAppsFlyerEvent';
import { analytics } from '../../../platform/analytics';
import { APPLICATION_FORM_DATA } from '../../../shared/application/APPLICATION_FORM_DATA';

type Band = readonly [name: string, highest: number];

/**
 * Ranges of credit scores in ascending order, each with the highest score in the range: no score (NA), very poor (VP),
 * poor (P), average (A), good (G) and excellent (E).
 */
const bands: Readonly<Record<'exp' | 'cbl', readonly Band[]>> = {
  exp: [
    ['NA', 299],
    ['VP', 700],
    ['P', 750],
    ['A', 770],
    ['G', 790],
    ['E', Number.POSITIVE_INFINITY],
  ],
  cbl: [
    ['NA', 299],
    ['VP', 700],
    ['P', 710],
    ['A', 730],
    ['G', 750],
    ['E', Number.POSITIVE_INFINITY],
  ],
};

/** Returns the name of the range that a score is in, or "" if the score isn't a number. */
function bandOf(bureau: keyof typeof bands, score: unknown): string {
  const points = Number.parseInt(String(score), 10);
  return bands[bureau].find(([, highest]) => points <= highest)?.[0] ?? '';
}

interface Scores {
  cibilScore: unknown;
  experianScore: unknown;
}

/** Returns the ranges of both scores: "GA" for a good CIBIL score and an average Experian score. */
export const getEventString = ({ cibilScore, experianScore }: Scores): string =>
  bandOf('cbl', cibilScore) + bandOf('exp', experianScore);

const isHighHighAndServiceable = ({ cibilScore }: Scores): boolean =>
  ['E', 'G'].includes(bandOf('cbl', cibilScore)) && APPLICATION_FORM_DATA.isServiceable;

/** Logs to analytics how good the applicant's credit scores are. */
export function processScoreInfo(body: Readonly<Record<string, unknown>>): void {
  if (!checkForAllKeys(body, ['cibilScore', 'experianScore'])) return;
  const { cibilScore, experianScore } = body;
  const scores = { cibilScore, experianScore };
  analytics.event('Value_ScoreType', { type: getEventString(scores) });
  if (!isHighHighAndServiceable(scores)) return;
  analytics.event('Conv_HHServiceable');
  logAppsFlyerEvent('Conv_HHServiceable');
}
