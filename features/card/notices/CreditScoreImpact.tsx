/*
 * Explains to a customer with unpaid dues how late payments affect their credit score. The number
 * of overdue days comes from the route's parameters, the name from the session and the picture
 * from the profile. The page sends nothing but an analytics event at each focus. If a piece of
 * data is absent, the page still works: an icon replaces the picture, and the box with the days is
 * left out.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { useProfilePic } from '../../../shared/support/profile/useProfilePic';
import { Image } from '../../../ui/Image';
import { Icon } from '../../../ui/icons/Icon';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * The texts also serve as React keys, so each has to be unique.
 */
const consequences = [
  'Late payments are reported to credit bureaus like CIBIL. They stay in your credit report.',
  'If your credit score is low, banks may refuse you loans and cards, or charge you more.',
  'Pay your dues now, so that your credit score doesn’t fall further. Each bill you pay on time improves it.',
];

export default function CreditScoreImpact() {
  const navigation = useNavigation();
  // Number of days that the bill is overdue. NaN if `overdueDays` is missing or invalid, for example in a deep link.
  const days = Number(useParams('CreditScoreImpact')?.overdueDays);
  const firstName = useSession((data) => data.firstName);
  const lastName = useSession((data) => data.lastName);
  const profilePicUrl = useProfilePic();

  useFocusEffect(() => analytics.event('Page_CreditScoreImpact'));

  // `days > 0` is false for NaN, 0 and negative numbers, so an invalid parameter hides the box
  // instead of showing "NaN". A value of "1" gives "1 day overdue" and "5" gives "5 days overdue".
  // `accessible` makes a screen reader treat the number and its label as one element. `trim`
  // removes the space that remains if one of the names is empty.
  return (
    <ScreenWithHeader navigation={navigation} title="Your credit score">
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.person}>
          {profilePicUrl ? (
            <Image source={{ uri: profilePicUrl }} style={styles.picture} />
          ) : (
            <Icon name="person" size={32} color={THEME.waitlist_blue} />
          )}
        </View>
        <VynText size="m" fontStyle="semiBold" numberOfLines={2}>
          {`${firstName} ${lastName}`.trim()}
        </VynText>
        {days > 0 && (
          <View accessible style={styles.days}>
            <VynText size="t36" fontStyle="bold" color={palette.red}>
              {days}
            </VynText>
            <VynText color={palette.red}>{days === 1 ? 'day overdue' : 'days overdue'}</VynText>
          </View>
        )}
        {consequences.map((text) => (
          <View key={text} style={styles.row}>
            <Icon name="error-outline" size={20} color={THEME.waitlist_blue} />
            <VynText textAlign="left" style={styles.text}>
              {text}
            </VynText>
          </View>
        ))}
      </ScrollView>
    </ScreenWithHeader>
  );
}

/**
 * `person` is a circle because its radius is half of its size of 72. `overflow: 'hidden'` is what
 * cuts the square picture to that circle. In a row, `flex: 1` lets the text wrap beside its icon
 * instead of running off the page.
 */
const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  person: {
    width: 72,
    height: 72,
    borderRadius: 36,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_blue_tint,
  },
  picture: { width: 72, height: 72 },
  days: {
    width: '100%',
    alignItems: 'center',
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: palette.redTint,
  },
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm, width: '100%' },
  text: { flex: 1, lineHeight: 21 },
});
