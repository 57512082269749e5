/*
 * Lets the applicant edit the two parts of the card name while a picture of the card shows the
 * result. `useEmbossingName` owns the name, the drawer state and the sending; this page only
 * connects them to the controls. "Continue" calls `onConfirm`, which leads to the drawer, and only
 * confirming there calls `putEmbossingName`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { QuorvelFront } from '../../../shared/card/face/QuorvelFront';
import { VynButton } from '../../../ui/buttons/VynButton';
import { InputContainer } from '../../../ui/forms/InputContainer';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { NameDrawer } from './NameDrawer';
import { useEmbossingName } from './useEmbossingName';

const pageName = 'Page_EmbossingName';

/** Asks for the name to print on the card. The bank compares the name with the PAN card. */
export default function EmbossingName() {
  const navigation = useNavigation();
  const { name, setName, drawer, closeDrawer, productType, isSending, onConfirm, putEmbossingName } =
    useEmbossingName();

  // The page view is reported when the page gets focus, under the same name to both analytics
  // services.
  useFocusEffect(() => {
    analytics.event(pageName);
    postHogCapture.screen({ pageName });
    analytics.event('Onboarding_Status', { page: 'EmbossingName' });
  });

  // The page counts as loading until `productType` is known, because the drawer's wording depends
  // on it. Both fields share `setName`, and each `type` equals the key of `name` that the field
  // shows. Taps on controls in the scroll view work while the keyboard is open.
  return (
    <Screen
      navigation={navigation}
      isLoading={productType === null || isSending}
      screenBgColor={THEME.bg_primary_background}
      footer={<VynButton text="Continue" onPress={onConfirm} />}
    >
      <CommonHeader text="Name on your card" showBack={false} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <QuorvelFront firstName={name.firstName} lastName={name.lastName} />
        </View>
        <VynText color={THEME.text_body_main} style={styles.text}>
          Please enter your name exactly as on your PAN card.
        </VynText>
        <View>
          <InputContainer
            type="firstName"
            label="First name"
            autoCapitalize="characters"
            value={name.firstName}
            setValue={setName}
          />
          <InputContainer
            type="lastName"
            label="Last name"
            autoCapitalize="characters"
            value={name.lastName}
            setValue={setName}
          />
        </View>
      </ScrollView>
      <NameDrawer
        drawer={drawer}
        closeModal={closeDrawer}
        name={name}
        isSecured={productType === 'SECURED'}
        onConfirm={putEmbossingName}
      />
    </Screen>
  );
}

/**
 * The card takes 30% of the screen height, up to 250: a height of 800 gives 240, while 900 would
 * give 270 and is cut to 250.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
  card: { height: Math.min(250, SCREEN_HEIGHT * 0.3) },
  text: { width: DIMENSIONS.CONTAINER_WIDTH },
});
