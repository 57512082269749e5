import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { VynButton } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Message } from '../../../ui/Message';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { BalancesIllustration } from './BalancesIllustration';

/** Introduces the feature that shows the balances of accounts at other banks. */
export default function TrackBalanceIntro() {
  const navigation = useNavigation();
  return (
    <Screen
      navigation={navigation}
      // Replaces this page, so that the back button of the next page doesn't return to this introduction.
      footer={<VynButton text="Continue" onPress={() => navigation.replace('AccountAggregator')} />}
    >
      <CommonHeader text="" onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <Message
          picture={<BalancesIllustration />}
          title="See all your bank balances here"
          paragraphs={['Link your accounts at other banks to see their balances and transactions.']}
        />
        <InfoNoteContainer text="Consent based process of sharing banking information. 100% secure process." />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.xl, paddingBottom: DIMENSIONS.SPACING.l },
});
