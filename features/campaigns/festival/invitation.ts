/*
 * Holds the invitation that the stamps page shares: a message and the URL of its image.
 */
import { settings } from '../../../core/settings';

export const invitation = {
  shareText:
    'I’m playing the Christmas Bonanza on Quorvel. Wanna join me and win 50,000 bonus pts? Join Quorvel to play: ',
  imageUrl: `${settings.webUrl}/assets/icons/xmas20/share/tellyourfriends_share.png`,
};
