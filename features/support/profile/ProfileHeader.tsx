/*
 * Top band of the profile page with the customer's name, contact details, picture and a link to
 * the benefits. The values come from the session through hooks, so the band follows changes to
 * them. Details that aren't known are left out instead of being shown as gaps, and initials stand
 * in for a missing picture.
 */
import { StyleSheet, View } from 'react-native';
import { initialsOf } from '../../../core/helpers/initialsOf';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { UNKNOWN_NUMBER, useSession } from '../../../core/session/GLOBAL_DATA';
import { useProfilePic } from '../../../shared/support/profile/useProfilePic';
import { UpiId } from '../../../shared/upi/home/UpiId';
import { Touchable } from '../../../ui/buttons/Touchable';
import { ARROW_TOP, BackArrow } from '../../../ui/headers/BackArrow';
import { Image } from '../../../ui/Image';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { memberSince } from './profileTiles';
import { UpiNumberBadge } from './UpiNumberBadge';

export function ProfileHeader() {
  const navigation = useNavigation();
  const firstName = useSession((data) => data.firstName);
  const lastName = useSession((data) => data.lastName);
  const countryCode = useSession((data) => data.countryCode);
  const mobileNumber = useSession((data) => data.mobileNumber);
  const email = useSession((data) => data.userEmail);
  // An empty string means that there is no start date to show, and the line is left out below.
  const since = useSession(({ startMM, startYY }) => memberSince(startMM, startYY));
  const profilePic = useProfilePic();
  // The number can be missing in two ways, as the session's placeholder or as an empty string.
  // Both hide the whole row, including the badge beside the number.
  const isKnown = mobileNumber !== UNKNOWN_NUMBER && mobileNumber !== '';
  // Trimming the name removes the space that is left over if the first or last name is empty. The
  // number gets a prefix only if there is a country code: 91 puts "+91 " in front of it, and
  // without a code it is shown as it is.
  return (
    <View style={styles.band}>
      <BackArrow onPress={navigation.goBack} icon="arrow-back" color={THEME.text_white} style={styles.back} />
      <View style={styles.row}>
        <View style={styles.texts}>
          <VynText size="l" fontStyle="bold" color="white" textAlign="left" accessibilityRole="header">
            {`${firstName} ${lastName}`.trim()}
          </VynText>
          {isKnown && (
            <View style={styles.number}>
              <VynText size="xs" color="white" numberOfLines={1}>
                {countryCode ? `+${countryCode} ${mobileNumber}` : mobileNumber}
              </VynText>
              <UpiNumberBadge />
            </View>
          )}
          {email && (
            <VynText size="xs" color="white" textAlign="left">
              {email}
            </VynText>
          )}
          <UpiId profileMode />
          {since !== '' && (
            <VynText size="xxs" color="white" textAlign="left" style={styles.quiet}>
              {since}
            </VynText>
          )}
        </View>
        <View style={styles.ring}>
          {profilePic ? (
            <Image source={profilePic} style={styles.avatar} />
          ) : (
            <View style={styles.avatar}>
              <VynText size="l" fontStyle="bold" color={palette.deepBlue}>
                {initialsOf(firstName, lastName)}
              </VynText>
            </View>
          )}
        </View>
      </View>
      <Touchable onPress={() => navigation.navigate('BenefitsScreen')} style={styles.benefits}>
        <VynText size="xs" fontStyle="bold" color="white">
          My Benefits
        </VynText>
      </Touchable>
    </View>
  );
}

/**
 * The radii depend on the sizes. The avatar's 36 is half of its 72, and the ring measures 72 + 2 *
 * 4 + 2 * 2 = 84, so its radius must be at least 42 to stay a circle. The benefits button has
 * round ends because 20 is half of its minimum height. `flex: 1` gives the texts the width beside
 * the picture, and `flexWrap` lets the badge move below a long number.
 */
const styles = StyleSheet.create({
  band: {
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: '7.5%',
    paddingTop: ARROW_TOP,
    paddingBottom: DIMENSIONS.SPACING.l,
    backgroundColor: THEME.tabs_top_primary,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
  },
  // Without `alignSelf`, the whole row would react to presses, not only the back button.
  back: { alignSelf: 'flex-start' },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  texts: { flex: 1, minWidth: 0, gap: DIMENSIONS.SPACING.xs },
  number: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  quiet: { opacity: 0.8 },
  ring: { padding: 4, borderWidth: 2, borderRadius: 44, borderColor: palette.gold },
  avatar: {
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
  },
  benefits: {
    alignSelf: 'flex-start',
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: palette.white,
  },
});
