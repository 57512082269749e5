import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { QuorvelLogo } from '../../../ui/branding/QuorvelLogo';
import { Screen, type ScreenProps } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface SignInPageProps extends Pick<ScreenProps, 'foot'> {
  title: string;
  text: string;
  children: ReactNode;
}

/** The frame of the pages on which a customer comes back in. There is nothing to go back to. */
export function SignInPage({ title, text, foot, children }: SignInPageProps) {
  return (
    <Screen
      navigation={useNavigation()}
      onBackPress={() => true}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
      foot={foot}
    >
      <View style={styles.page}>
        <View style={styles.head}>
          <QuorvelLogo brandLogoSize={{ width: 84, height: 48 }} />
          <VynText size="xxl" fontStyle="bold" accessibilityRole="header" style={styles.title}>
            {title}
          </VynText>
          <VynText size="m" color={THEME.text_body_main}>
            {text}
          </VynText>
        </View>
        {children}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  head: { alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  title: { marginTop: DIMENSIONS.SPACING.l },
});
