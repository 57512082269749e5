/*
 * Draws the top row of the home tab: an avatar with initials, a greeting, and icons for family
 * cards, notifications and help. Names come from the session, while the family and help icons
 * depend on the family list, the card holder and remote configuration. A press first logs an event
 * and then navigates. The notification dot comes from a hook that is asked for its status when the
 * screen gets focus, and that is told to hide the dot when the messages are opened.
 */
import { StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../../core/config/remoteConfigValues';
import { initialsOf } from '../../../../core/helpers/initialsOf';
import { EventLogger } from '../../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../../core/navigation/AppNavigation';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useIsMainHolder } from '../../../../core/session/cardHolder';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../../platform/analytics';
import { familyList } from '../../../../shared/family/familyList';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { palette } from '../../../../ui/theme/palette';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { HeaderIcon } from './HeaderIcon';
import { useMessageDot } from './useMessageDot';

/**
 * Sent with the family, notification and help events. The profile event goes through `analytics`
 * and carries no page name.
 */
const pageName = 'DashboardHome';

export function HomeHeader({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const firstName = useSession((data) => data.firstName);
  const lastName = useSession((data) => data.lastName);
  const isMainHolder = useIsMainHolder();
  // The icon is hidden only if the flag is exactly `false`, so a main holder sees it while the
  // list has no data or lacks the flag. The hook call must stay on the left of `&&`: on the right
  // it would be skipped for other holders, and React needs the same hooks in the same order on
  // each render.
  const hasFamilyCards =
    familyList.useData(({ data }) => data?.familyScreenToBeShown !== false) && isMainHolder;
  const { hasMessages, getNotificationStatus, hide } = useMessageDot();
  // `void` drops the result of the call, so that the effect callback returns nothing that could be
  // taken for a cleanup function.
  useFocusEffect(() => void getNotificationStatus());

  // Also read out as part of the avatar's label. If there are no initials, the filter below drops
  // them, and the label is just "Profile" without a trailing comma.
  const initials = initialsOf(firstName, lastName);
  const openProfile = () => {
    analytics.event('Action_DashBoardProfile');
    navigation.navigate('Profile');
  };
  const openFamily = () => {
    EventLogger.actionEvent({ action: 'Family_Entry_Action', pageName });
    navigation.navigate('FamilyPrimaryDashboard');
  };
  const openMessages = () => {
    // Called on the press itself, so the dot doesn't depend on a new status being fetched after
    // the customer returns.
    hide();
    EventLogger.actionEvent({ action: 'NotificationBellClicked', pageName });
    navigation.navigate('NotificationsScreen');
  };
  const openHelp = () => {
    EventLogger.actionEvent({ action: 'Help_Entry_Action', pageName });
    navigation.navigate('CustomerSupport');
  };

  return (
    <View style={styles.row}>
      <Touchable
        label={['Profile', initials].filter(Boolean).join(', ')}
        hitSlop={2}
        onPress={openProfile}
        style={styles.avatar}
      >
        <VynText fontStyle="bold" color={palette.deepBlue}>
          {initials}
        </VynText>
      </Touchable>
      <VynText
        size="r"
        fontStyle="bold"
        color="white"
        textAlign="left"
        numberOfLines={2}
        accessibilityRole="header"
        style={styles.name}
      >
        {firstName ? `Hello, ${firstName}` : 'Hello'}
      </VynText>
      {hasFamilyCards && <HeaderIcon icon="group" label="Family" onPress={openFamily} />}
      <HeaderIcon
        icon="notifications"
        label={hasMessages ? 'Notifications. You have new messages' : 'Notifications'}
        onPress={openMessages}
        hasDot={hasMessages}
        swings
      />
      {remoteConfigValues.showHelpIconForDashboard === true && (
        <HeaderIcon icon="help-outline" label="Help" onPress={openHelp} swings />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
  avatar: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
  },
  // Without `minWidth: 0`, a long name would push the icons off the screen in browsers.
  name: { flex: 1, minWidth: 0, marginLeft: DIMENSIONS.SPACING.xs, lineHeight: 22 },
});
