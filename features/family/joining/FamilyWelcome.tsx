/*
 * Greets an invited person and leads to MobileNumber through Get Started. The page holds no state.
 * Back is held at all times, because onBackPress returns true unconditionally, whereas other pages
 * here return a flag such as isSaving.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Message } from '../../../ui/Message';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { WelcomeIllustration } from './WelcomeIllustration';

/** First page for a person who was invited to get an add-on card. */
export default function FamilyWelcome() {
  const navigation = useNavigation();
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      footer={
        <>
          <VynButton text="Get Started" onPress={() => navigation.navigate('MobileNumber')} />
          <BrandAndBankContainer showBankLogo={false} brandLogoSize={{ width: 50, height: 40 }} />
        </>
      }
    >
      <ScrollView contentContainerStyle={styles.middle}>
        <Message
          picture={<WelcomeIllustration />}
          title="Welcome to VeVidozi"
          paragraphs={['Start your credit card journey']}
        />
      </ScrollView>
    </Screen>
  );
}

/**
 * With flexGrow the content fills at least the height of the ScrollView, which gives
 * justifyContent room to centre it. Content that is taller, for example with large system fonts,
 * can still grow and scroll.
 */
const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', paddingVertical: DIMENSIONS.SPACING.l },
});
