import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { DecisionPicture } from '../../decision/DecisionPicture';
import { callBot } from '../../support/callBot';

/** Why the phone's place is none for the card; `city` is where the phone is. */
export interface LocationProblem {
  reason: 'mismatch' | 'unserviceable';
  city: string;
}

interface LocationNoticeProps extends Partial<LocationProblem> {
  isLoading?: boolean;
  /** Below the explanation: the ways on. */
  children: ReactNode;
}

/** The phone isn't where the card can go. */
export function LocationNotice({ reason, city, isLoading, children }: LocationNoticeProps) {
  const navigation = useNavigation();
  const isMismatch = reason === 'mismatch';
  const askForHelp = () => {
    analytics.event('Action_NeedHelpLocation');
    callBot(navigation, { calledFrom: 'location', flowType: 'ON_BOARD' });
  };
  return (
    <Screen navigation={navigation} onBackPress={() => true} isLoading={isLoading} hasSafeArea>
      <ScrollView contentContainerStyle={styles.page}>
        <DecisionPicture subject="place" mark="warning" />
        <VynText size="l" fontStyle="bold" accessibilityRole="header" style={styles.text}>
          {isMismatch ? 'Sorry! Your location did not match' : 'Thanks for your interest in Quorvel'}
        </VynText>
        <View style={styles.place}>
          <VynText size="xxs" color={THEME.text_gray}>
            Device Location
          </VynText>
          <VynText size="m" fontStyle="bold">
            {city}
          </VynText>
        </View>
        <VynText size="s" color={THEME.text_body_main} style={styles.text}>
          {isMismatch
            ? 'Your location doesn’t match the location you declared while applying for Quorvel.'
            : `We’re not currently serviceable in your city. We will notify you when we are live in ${city}!`}
        </VynText>
        <VynText size="s" color={THEME.text_body_main} style={styles.text}>
          If you are travelling, please retry when back home.
        </VynText>
        {children}
      </ScrollView>
      <Touchable onPress={askForHelp} style={styles.help}>
        <Icon name="help-outline" size={18} color={THEME.waitlist_blue} />
        <VynText color="primary" fontStyle="medium">
          Need help?
        </VynText>
      </Touchable>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 24 },
  place: { gap: DIMENSIONS.SPACING.xs },
  help: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    minHeight: 48,
    paddingHorizontal: DIMENSIONS.SPACING.l,
  },
});
