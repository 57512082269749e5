/*
 * Puts a step's content into a scrolling page with a colored band on top and a footer outside the
 * scroll area. The steps supply title, content, footer and back action, so they differ in these
 * and share the rest.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { HeaderComponent } from '../../../ui/headers/HeaderComponent';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';

interface StepPageProps {
  title: string;
  onBack: () => void;
  /** Content in the colored area above the title. */
  banner?: ReactNode;
  footer: ReactNode;
  children: ReactNode;
}

/** Page layout that all steps of the loan application share. */
export function StepPage({ title, onBack, banner, footer, children }: StepPageProps) {
  // A step's onBack returns nothing. The wrapper adds the true with which React Native back
  // handlers report a press as handled.
  const back = () => {
    onBack();
    return true;
  };
  return (
    <ScreenWithHeader
      navigation={useNavigation()}
      title="VynCash"
      onBackPress={back}
      screenBgColor={THEME.bg_white}
      footer={footer}
    >
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled">
        <View style={styles.band}>
          {banner}
          <View style={styles.sheet} />
        </View>
        <HeaderComponent text={title} isPageTitle />
        <View style={styles.content}>{children}</View>
      </ScrollView>
    </ScreenWithHeader>
  );
}

/**
 * The sheet is a white strip as high as its corner radius. At the lower end of the band it makes
 * the content look like a rounded sheet, even without a banner.
 */
const styles = StyleSheet.create({
  band: { backgroundColor: THEME.tabs_top_primary },
  sheet: {
    height: DIMENSIONS.BORDER_RADIUS_3,
    borderTopLeftRadius: DIMENSIONS.BORDER_RADIUS_3,
    borderTopRightRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
  },
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
});
