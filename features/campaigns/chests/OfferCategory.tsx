/*
 * Maps an offer's category to a small badge with an icon and a text, laid over the corner of the
 * surrounding view.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * The literal types from "as const" keep each icon a specific name instead of a plain string. A
 * new entry also has to be added to the check in OfferCategory, or it is never shown.
 */
const categories = {
  upcoming: { text: 'Coming soon', icon: 'schedule', backgroundColor: THEME.waitlist_blue },
  expired: { text: 'Offer Expired', icon: 'cancel', backgroundColor: '#000000' },
} as const;

/** Shows an "upcoming" or "expired" badge in the corner of an offer. Renders nothing for other categories. */
export function OfferCategory({ offerCategory = '' }: { offerCategory?: string }) {
  // Besides filtering, this check narrows the string to the keys of categories, so the lookup
  // below cannot miss.
  if (offerCategory !== 'upcoming' && offerCategory !== 'expired') return null;
  const { text, icon, backgroundColor } = categories[offerCategory];
  return (
    <View style={[styles.badge, { backgroundColor }]}>
      <Icon name={icon} size={15} color={THEME.text_white} />
      <VynText size="smallest" color="white" numberOfLines={1}>
        {text}
      </VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderTopLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
});
