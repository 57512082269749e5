import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { BasicScreen } from '../../../ui/BasicScreen';
import { QuorvelLogo } from '../../../ui/branding/QuorvelLogo';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';

interface SignInPageProps {
  title: string;
  text: string;
  children: ReactNode;
}

/** The frame of the pages on which a customer comes back in. There is nothing to go back to. */
export function SignInPage({ title, text, children }: SignInPageProps) {
  const { bottom } = useInsets();
  return (
    <BasicScreen
      navigation={useNavigation()}
      onBackPress={() => true}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
    >
      <View style={[styles.page, { paddingBottom: DIMENSIONS.SPACING.l + bottom }]}>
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
    </BasicScreen>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: DIMENSIONS.SPACING.l,
  },
  head: { alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  title: { marginTop: DIMENSIONS.SPACING.l },
});
