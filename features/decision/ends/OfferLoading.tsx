/*
 * Holds the applicant on a waiting page and then opens the application status. No request is made
 * here: the timer alone moves the flow on. The back handler returns true, which marks the press as
 * handled, so the applicant can't step back during the wait.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { Floating } from '../../../shared/decision/Floating';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { BasicScreen } from '../../../ui/BasicScreen';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';

const DELAY_MS = 10_000;

/** Waits a few seconds after an address change, so that the bank can process the address before the next request. */
export default function OfferLoading() {
  const navigation = useNavigation();
  useFocusEffect(() => EventLogger.pageEvent({ pageName: 'Page_OfferLoading' }));
  // The delay is in milliseconds, so 10_000 is 10 seconds. The timer is tied to focus, as it would
  // otherwise navigate from a page that the applicant no longer sees.
  useFocusedTimeout(DELAY_MS, () => navigation.navigate('ApplicationStatus'));
  return (
    <BasicScreen navigation={navigation} onBackPress={() => true}>
      <View style={styles.texts}>
        <AnnouncedText size="xxl" fontStyle="bold" accessibilityRole="header">
          Almost there!
        </AnnouncedText>
        <AnnouncedText size="s" color={THEME.text_body_main} numberOfLines={2} style={styles.text}>
          This may take up to 2 minutes to complete, please do not close
        </AnnouncedText>
      </View>
      <View style={styles.picture}>
        <Floating>
          <DecisionIllustration subject="place" mark="check" />
        </Floating>
      </View>
    </BasicScreen>
  );
}

/**
 * `as const` keeps 'center' as a literal type. As a plain string, it wouldn't fit the style types
 * below.
 */
const middle = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * Flex 1 and 2 give the texts one third of the free height and the picture two thirds.
 */
const styles = StyleSheet.create({
  texts: { ...middle, flex: 1 },
  text: { width: SCREEN_WIDTH * 0.8 },
  picture: { ...middle, flex: 2 },
});
