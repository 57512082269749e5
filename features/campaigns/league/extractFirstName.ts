import { shortenText } from '../../../shared/bills/shortenText';

/**
 * Returns the first name to show for a rank on the leaderboard. Long names are shortened. Without a name, returns "Yet
 * to Enroll", because nobody has reached the rank yet.
 */
export const extractFirstName = (name = ''): string =>
  name === '' ? 'Yet to Enroll' : shortenText(name.split(' ')[0], 20, 15);
