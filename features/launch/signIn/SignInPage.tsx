import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { QuorvelLogo } from '../../../ui/branding/QuorvelLogo';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { Screen, type ScreenProps } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface SignInPageProps extends Pick<ScreenProps, 'footer'> {
  title: string;
  text: string;
  isBusy: boolean;
  children: ReactNode;
}

/** Minimum window height for the logo, in points. In lower windows, the keys for the PIN need the space. */
const MIN_HEIGHT_WITH_LOGO = 520;

/** Layout of the login pages for returning customers. The back button does nothing on these pages. */
export function SignInPage({ title, text, isBusy, children, ...screen }: SignInPageProps) {
  const hasLogo = useWindowDimensions().height >= MIN_HEIGHT_WITH_LOGO;
  return (
    <Screen
      {...screen}
      navigation={useNavigation()}
      onBackPress={() => true}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
    >
      <View style={styles.page}>
        <View style={styles.head}>
          {hasLogo && <QuorvelLogo brandLogoSize={{ width: 84, height: 48 }} />}
          <PageTitle size="xxl" fontStyle="bold" style={hasLogo && styles.title}>
            {title}
          </PageTitle>
          <VynText size="m" color={THEME.text_body_main}>
            {isBusy ? 'Logging in …' : text}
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
