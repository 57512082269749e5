import { useRoute } from '@react-navigation/native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Icon } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';
import { EntryCard } from '../home/EntryCard';
import { logTripAction } from '../logTripAction';

/** The way to the places for later. */
export function AddToWishlistComponent() {
  const navigation = useNavigation();
  const pageName = useRoute().name;
  const open = () => {
    logTripAction(pageName, 'AddToWishList');
    navigation.navigate('WishlistScreen');
  };
  return (
    <EntryCard
      text="View/Add from your wishlist"
      color={THEME.text_inactive}
      badgeColor={THEME.bg_blue_tint}
      onPress={open}
    >
      <Icon name="chevron-right" size={16} color={THEME.color_spends} />
    </EntryCard>
  );
}
