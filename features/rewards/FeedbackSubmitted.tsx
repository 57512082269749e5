/*
 * Static confirmation page with a check mark, a title and a short text, centred above a footer
 * button. The button and the back action share one handler, so both lead to Offers, whichever page
 * came before.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import { VynButton } from '../../ui/buttons/VynButton';
import { PageTitle } from '../../ui/headers/PageTitle';
import { Icon } from '../../ui/icons/Icon';
import { Screen } from '../../ui/Screen';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

/** Thanks the customer for answering a poll or a survey. */
export default function FeedbackSubmitted() {
  const navigation = useNavigation();
  // Names a fixed route instead of going back one step, so leaving doesn't depend on the
  // navigation history. The result true marks a back press as handled, and the button has no use
  // for it.
  const leave = () => {
    navigation.navigate('Offers');
    return true;
  };
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.bg_black}
      onBackPress={leave}
      footer={<VynButton text="Go Back" width="45%" color={THEME.bg_blue_fd} onPress={leave} />}
    >
      <View style={styles.page}>
        <LinearGradient colors={['#FFE292', '#F9C638']} style={styles.disc}>
          <Icon name="check" size={50} strokeWidth={3} color={THEME.text_white} />
        </LinearGradient>
        <PageTitle size="l" fontStyle="bold" style={styles.text}>
          Thank you for your feedback
        </PageTitle>
        <VynText color={THEME.text_body_main} style={styles.text}>
          We value your feedback very much. This response will be used to improve your experience further.
        </VynText>
      </View>
    </Screen>
  );
}

/**
 * A radius of 50 is half the side of 100 and makes the disc a circle. Its border of 5 lies within
 * the 100, which leaves 90 inside.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  disc: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    borderWidth: 5,
    borderColor: '#444B54',
  },
  text: { width: '80%' },
});
