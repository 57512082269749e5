import { shortenText } from '../../../shared/bills/shortenText';

/**
 * Returns the customer's first name for the leaderboard. Long names are shortened. "" becomes "Yet to Enroll", because
 * nobody has this rank yet.
 */
export const extractFirstName = (name = ''): string =>
  name === '' ? 'Yet to Enroll' : shortenText(name.split(' ')[0], 20, 15);
