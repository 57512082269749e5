/*
 * Collects a short feedback text and sends it as the payload of an analytics event. The text lives
 * in local state; Submit checks it, sends the event and opens a thank-you drawer over the form.
 * The drawer's button is the way out: it hides the drawer and goes back one page. Nothing here
 * waits for an answer, so the thanks appear in the same step as the event.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { OnboardingButton } from '../../../shared/application/OnboardingButton';
import { BasicScreen } from '../../../ui/BasicScreen';
import { FormHeaders } from '../../../ui/forms/FormHeaders';
import { ARROW_TOP, BackArrow } from '../../../ui/headers/BackArrow';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { AboveKeyboard } from '../../../ui/sheets/AboveKeyboard';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { TextInput } from '../../../ui/TextInput';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Longest text, in characters, that the field accepts. The caption below the field spells out 100
 * as plain text, so change both together.
 */
const MAX_LENGTH = 100;

export default function Feedback() {
  const navigation = useNavigation();
  const [feedBackText, setFeedBackText] = useState('');
  // Shows the thank-you drawer. The drawer gets an empty close handler and can't be swiped, so
  // this flag goes back to false only through `finish`.
  const [showFeedbackModal, setShowFeedbackModal] = useState(false);

  // The empty dependency list sends this event once per mount, while the event below is tied to
  // focus and can be sent again when the user returns to the page.
  useEffect(() => analytics.event('Page_DeclinedFeedback'), []);
  useFocusEffect(() => analytics.event('Page_Feedback'));

  const submit = () => {
    // Text of nothing but spaces counts as empty: three spaces trim to nothing and stop here with
    // a message, before the event is sent. The event itself carries the text as typed, including
    // spaces at its ends.
    if (!feedBackText.trim()) {
      toast.show('Please enter your feedback', 'long');
      return;
    }
    analytics.event('Action_SubmitFeedback', { feedback: feedBackText });
    setShowFeedbackModal(true);
  };
  const finish = () => {
    setShowFeedbackModal(false);
    navigation.goBack();
  };

  // With `handled`, a tap on Submit works while the keyboard is open; by default the first tap
  // would only close the keyboard.
  return (
    <BasicScreen
      navigation={navigation}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
    >
      <AboveKeyboard style={styles.fill}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
          <BackArrow
            icon="arrow-back"
            color={THEME.text_black}
            onPress={navigation.goBack}
            style={styles.back}
          />
          <FormHeaders.HeaderTop
            title="Tell us how you feel!"
            subtitle={['Give your feedback & help us improve Quorvel.']}
          >
            <RoundIcon name="edit" size={56} />
          </FormHeaders.HeaderTop>
          <View style={styles.card}>
            <VynText size="s" fontStyle="semiBold" textAlign="left">
              Share your feedback
            </VynText>
            <TextInput
              accessibilityLabel="Share your feedback"
              value={feedBackText}
              onChangeText={setFeedBackText}
              multiline
              numberOfLines={7}
              maxLength={MAX_LENGTH}
              autoCorrect={false}
              autoCapitalize="none"
              contextMenuHidden
              style={styles.field}
            />
            <VynText size="xxs" color="inactive" textAlign="right">
              100 characters only
            </VynText>
            <OnboardingButton text="Submit" onPress={submit} />
          </View>
        </ScrollView>
      </AboveKeyboard>
      <Drawer
        isVisible={showFeedbackModal}
        closeModal={() => {}}
        isSwipeable={false}
        label="Thanks for your feedback!"
      >
        <DrawerMarker />
        <View style={styles.thanks}>
          <RoundIcon name="check" size={80} />
          <VynText size="m" fontStyle="bold" numberOfLines={1}>
            Thanks for your feedback!
          </VynText>
          <VynText color={THEME.text_body_main}>We will be working tirelessly on your suggestions</VynText>
          <OnboardingButton text="Got It" onPress={finish} />
        </View>
      </Drawer>
    </BasicScreen>
  );
}

/**
 * The arrow's margin follows the screen width: on a screen 400 wide it is 400 * 0.075 - 8 = 22.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flexGrow: 1, gap: DIMENSIONS.SPACING.l, paddingTop: ARROW_TOP },
  back: { alignSelf: 'flex-start', marginLeft: SCREEN_WIDTH * 0.075 - 8 },
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.r,
  },
  field: {
    height: 154,
    padding: DIMENSIONS.SPACING.sm,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    fontFamily: THEME.text_font_family,
    fontSize: THEME.text_size_s,
    textAlignVertical: 'top',
  },
  thanks: { width: SCREEN_WIDTH * 0.8, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
});
