/*
 * Frames the details of a successful purchase, which the caller passes as `children`, on a black
 * page. The content scrolls, while the confetti lies outside the scroll view and comes after it,
 * so it stays in place and is drawn on top.
 */
import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { sounds } from '../../../platform/sounds';
import { Confetti } from '../../../ui/Confetti';
import { ARROW_TOP, BackArrow } from '../../../ui/headers/BackArrow';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';

interface CelebrationPageProps {
  /**
   * Runs both for the close icon and for the screen's own Back. The return type `true` rules out a
   * handler that returns nothing.
   */
  onBack: () => true;
  footer?: ReactNode;
  children: ReactNode;
}

/** Page with confetti and a sound for a successful purchase. */
export function CelebrationPage({ onBack, footer, children }: CelebrationPageProps) {
  // The empty dependency list plays the sound once per mount. Without it, each new render would
  // play it again.
  useEffect(() => sounds.play('jackpot'), []);
  return (
    <Screen
      navigation={useNavigation()}
      onBackPress={onBack}
      barStyle="light-content"
      statusBgColor={THEME.bg_black}
      screenBgColor={THEME.bg_black}
      footer={footer}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <View style={styles.head}>
          <BackArrow onPress={onBack} icon="close" color={THEME.text_white} />
        </View>
        {children}
      </ScrollView>
      <Confetti height={SCREEN_WIDTH} style={styles.confetti} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.l, paddingBottom: DIMENSIONS.SPACING.xl },
  head: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'flex-start', paddingTop: ARROW_TOP },
  confetti: { top: '5%' },
});
