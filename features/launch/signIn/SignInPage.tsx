import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { QuorvelLogo } from '../../../ui/branding/QuorvelLogo';
import { Footer } from '../../../ui/Footer';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';

interface SignInPageProps {
  title: string;
  text: string;
  isBusy: boolean;
  /** Buttons at the bottom of the page. They scroll with the content, so that they never cover the keys for the PIN. */
  footer: ReactNode;
  children: ReactNode;
}

// Minimum space between the system bars for the logo and for the usual padding, in points. With less, the page would
// scroll by a few points on small phones, and a moving finger would scroll the page instead of pressing a key.
const MIN_SPACE_WITH_LOGO = 520;
const MIN_SPACE_WITH_PADDING = 600;

/** Layout of the login pages for returning customers. The back button does nothing on these pages. */
export function SignInPage({ title, text, isBusy, footer, children }: SignInPageProps) {
  const { height } = useWindowDimensions();
  const { top, bottom } = useInsets();
  const space = height - top - bottom;
  const hasLogo = space >= MIN_SPACE_WITH_LOGO;
  const hasPadding = space >= MIN_SPACE_WITH_PADDING;
  return (
    <Screen
      navigation={useNavigation()}
      onBackPress={() => true}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
    >
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.page}>
        <View style={[styles.column, hasPadding && styles.padded]}>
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
        <Footer>{footer}</Footer>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: DIMENSIONS.SPACING.s,
  },
  padded: { paddingVertical: DIMENSIONS.SPACING.l },
  head: { alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  title: { marginTop: DIMENSIONS.SPACING.l },
});
