import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenNavigation } from '../../../../core/navigation/useNavigation';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { palette } from '../../../../ui/theme/palette';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { ActivateQuorvelModal } from '../../prompts/ActivateQuorvelModal';
import { BillSection } from '../bill/BillSection';
import { CreditLine } from './CreditLine';
import { HomeHeader } from './HomeHeader';
import { LimitIncreaseBanner } from './LimitIncreaseBanner';
import { CardPin, TrackAndActivate } from './setupCards';

/** Top of the home tab: the header, the available balance, the bill, and the steps to set up a new card. */
export function TopContainer({ navigation }: { navigation: ScreenNavigation }) {
  const [isActivating, setIsActivating] = useState(false);
  const isVirtual = useSession((data) => data.virtual[0]) === true;
  const needsPin = useSession((data) => data.cardState[0] !== null && data.cardState[0] !== 'PINSET');

  return (
    <View style={styles.top}>
      <View style={styles.ground} />
      <HomeHeader navigation={navigation} />
      <CreditLine />
      <BillSection navigation={navigation} />
      {isVirtual && <TrackAndActivate navigation={navigation} onActivate={() => setIsActivating(true)} />}
      {!isVirtual && needsPin && <CardPin navigation={navigation} />}
      <LimitIncreaseBanner navigation={navigation} />
      <ActivateQuorvelModal
        isVisible={isActivating}
        onClose={() => setIsActivating(false)}
        navigation={navigation}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  top: { gap: DIMENSIONS.SPACING.r, paddingTop: DIMENSIONS.SPACING.sm },
  // Blue background behind the header and the upper half of the bill card. It starts far above the page, so that the
  // customer sees blue while pulling down to refresh.
  ground: {
    position: 'absolute',
    top: -600,
    left: 0,
    right: 0,
    height: 600 + 216,
    borderBottomLeftRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_4,
    borderBottomRightRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_4,
    backgroundColor: palette.deepBlue,
  },
});
