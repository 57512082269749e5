/*
 * Shows the terms of use and the privacy policy in two sheets with the same layout. Both pass
 * their title and text to `LegalText`, where the title stays in place while the text scrolls. The
 * "Done" button is part of the scrolled content, so it comes after the end of the text.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { IconSheet } from '../../../shared/application/kit/IconSheet';
import { OnboardingButton } from '../../../shared/application/OnboardingButton';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { privacyPolicy, termsOfUse } from './legalTexts';

interface SheetProps {
  isVisible: boolean;
  closeModal: () => void;
}

const LegalText = ({ title, text, ...sheet }: SheetProps & { title: string; text: string }) => (
  <IconSheet {...sheet} icon="receipt" label={title}>
    <VynText size="m" fontStyle="bold" accessibilityRole="header">
      {title}
    </VynText>
    <ScrollView style={styles.area} contentContainerStyle={styles.content}>
      <VynText size="xxs" textAlign="left" color={THEME.text_body_main} style={styles.text}>
        {text}
      </VynText>
      <OnboardingButton text="Done" onPress={sheet.closeModal} />
    </ScrollView>
  </IconSheet>
);

export const TermsAndConditionModal = (sheet: SheetProps) => (
  <LegalText {...sheet} title="Terms & Conditions" text={termsOfUse} />
);
export const PrivacyModal = (sheet: SheetProps) => (
  <LegalText {...sheet} title="Privacy Policy" text={privacyPolicy} />
);

/**
 * The fixed height of `area` limits the long text and makes it scroll. On a screen with a height
 * of 800, it is 800 * 0.6 - 100 = 380.
 */
const styles = StyleSheet.create({
  area: { width: SCREEN_WIDTH, height: SCREEN_HEIGHT * 0.6 - 100 },
  content: { alignItems: 'center', gap: DIMENSIONS.SPACING.l, paddingBottom: DIMENSIONS.SPACING.r },
  text: { width: SCREEN_WIDTH * 0.85, lineHeight: 19 },
});
