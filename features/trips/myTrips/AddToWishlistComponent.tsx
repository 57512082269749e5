/*
 * Shows a card in muted text colour that logs `AddToWishList` and opens the wishlist.
 */
import { Icon } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';
import { EntryCard } from '../home/EntryCard';

export const AddToWishlistComponent = () => (
  <EntryCard
    text="View/Add from your wishlist"
    to="WishlistScreen"
    action="AddToWishList"
    color={THEME.text_inactive}
    badgeColor={THEME.bg_blue_tint}
  >
    <Icon name="chevron-right" size={16} color={THEME.color_spends} />
  </EntryCard>
);
