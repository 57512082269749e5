import { shortenText } from '../../../shared/bills/shortenText';

/** How a leaderboard names somebody; a place that nobody has taken has no name. */
export const extractFirstName = (name = ''): string =>
  name === '' ? 'Yet to Enroll' : shortenText(name.split(' ')[0], 20, 15);
