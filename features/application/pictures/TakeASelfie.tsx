/*
 * Prepares the applicant for the selfie and opens SelfieScreen once the camera is allowed. The
 * footer's button requests the permission, and an answer other than "granted" is kept in `refusal`
 * and opens the drawer. That answer decides what the drawer offers: the phone's settings after
 * "blocked", otherwise another request.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { type PermissionAnswer, permissions } from '../../../platform/permissions';
import { VynButton } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CameraDrawer } from './CameraDrawer';
import { SelfieIllustration } from './SelfieIllustration';

/**
 * The text of each line is also its React key, so the texts have to differ.
 */
const advice: readonly [IconName, string][] = [
  ['visibility', 'Stand in a bright place and face the light.'],
  ['face', 'Take off glasses, hats and masks.'],
  ['person', 'Make sure no one else is in the photo.'],
];

/** Explains how to take a good selfie, and requests the camera permission. */
export default function TakeASelfie() {
  const navigation = useNavigation();
  // Kept apart from `isOpen`, so that closing the drawer doesn't change its text and button. They
  // change only when a new request has been answered.
  const [refusal, setRefusal] = useState<PermissionAnswer | null>(null);
  const [isOpen, setIsOpen] = useState(false);

  useFocusEffect(() => {
    analytics.event('Page_TakeASelfie');
    analytics.event('Onboarding_Status', { page: 'TakeASelfie' });
    postHogCapture.screen({ pageName: 'TakeASelfie' });
  });

  // A request that fails counts as "unavailable". The applicant then sees the drawer with "Grant
  // Access" and can try again, instead of a button that does nothing.
  const cameraPermissionCheck = async () => {
    const answer = await permissions.request('CAMERA').catch((): PermissionAnswer => 'unavailable');
    // The permission dialog can stay open for long. If another page has the focus when the answer
    // arrives, neither the navigation nor the drawer should appear on top of it.
    if (!navigation.isFocused()) return;
    if (answer === 'granted') return navigation.navigate('SelfieScreen');
    setRefusal(answer);
    setIsOpen(true);
  };
  // Closes the drawer before the phone's own dialog appears. Another refusal opens it again with
  // the new answer: after "denied" and then "blocked", its button changes from "Grant Access" to
  // "Open settings".
  const askAgain = () => {
    setIsOpen(false);
    cameraPermissionCheck();
  };

  return (
    <Screen navigation={navigation} footer={<VynButton text="Open camera" onPress={cameraPermissionCheck} />}>
      <CommonHeader text="Take a selfie" showBack={false} />
      <ScrollView contentContainerStyle={styles.page}>
        <SelfieIllustration width={220} />
        <VynText size="s" color={THEME.text_body_main} style={styles.text}>
          The bank compares your selfie with your documents. This helps to stop others from getting a card in
          your name.
        </VynText>
        <View style={styles.list}>
          {advice.map(([icon, line]) => (
            <View key={line} style={styles.line}>
              <RoundIcon name={icon} />
              <VynText textAlign="left" style={styles.lineText}>
                {line}
              </VynText>
            </View>
          ))}
        </View>
      </ScrollView>
      <CameraDrawer
        isVisible={isOpen}
        closeModal={() => setIsOpen(false)}
        onGrant={refusal === 'blocked' ? undefined : askAgain}
      />
    </Screen>
  );
}

/**
 * `flexGrow` lets the content fill the page, so that it is centred on a large screen, and still
 * lets it grow and scroll on a small one.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 23 },
  list: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
  line: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  lineText: { flex: 1, lineHeight: 21 },
});
