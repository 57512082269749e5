import { shortenText } from '../../../shared/bills/shortenText';

/** Returns the first name for the leaderboard, shortened if necessary. Returns "Yet to Enroll" for an empty place. */
export const extractFirstName = (name = ''): string =>
  name === '' ? 'Yet to Enroll' : shortenText(name.split(' ')[0], 20, 15);
