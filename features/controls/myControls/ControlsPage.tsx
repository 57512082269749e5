/*
 * Frames the pages for card controls with a header, an optional fixed part, scrolling content and
 * a footer. It also mounts the sheets of the controls' store and the call warning, so content
 * inside the page can ask a question through the store without a sheet of its own.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ControlSheets } from '../../../shared/controls/myControls/ControlSheets';
import { BrandAndBankFooter } from '../../../ui/branding/BrandAndBankFooter';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { CallWarning } from './CallWarning';

interface ControlsPageProps {
  title: string;
  onBack: () => void;
  /** Content that stays below the title while the rest of the page scrolls. */
  top?: ReactNode;
  children: ReactNode;
}

export function ControlsPage({ title, onBack, top, children }: ControlsPageProps) {
  const navigation = useNavigation();
  // Added to the footer's own padding so that the footer stays clear of the system's area at the
  // bottom edge: an inset of 34 adds 34 to the spacing.
  const { bottom } = useInsets();
  // Serves the header's arrow and the screen's back press, so both leave in the way the page
  // chose. True marks the press as handled, as React Native's back handler expects; otherwise the
  // default step back could follow as well.
  const leave = () => {
    onBack();
    return true;
  };
  return (
    <Screen navigation={navigation} onBackPress={leave} screenBgColor={THEME.bg_primary_background}>
      <ControlSheets />
      <CallWarning />
      <CommonHeader text={title} onBackPress={leave} />
      {top && <View style={styles.top}>{top}</View>}
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      <View style={[styles.footer, { paddingBottom: DIMENSIONS.SPACING.s + bottom }]}>
        <BrandAndBankFooter />
      </View>
    </Screen>
  );
}

/**
 * The content style belongs to the scroll view's inner container, because React Native rejects the
 * alignment of children in the style of the scroll view itself. It centres the sections, which
 * have a fixed width.
 */
const styles = StyleSheet.create({
  top: { alignItems: 'center', paddingBottom: DIMENSIONS.SPACING.r, backgroundColor: THEME.bg_white },
  footer: {
    paddingTop: DIMENSIONS.SPACING.s,
    borderTopWidth: 1,
    borderTopColor: THEME.divider_grey,
    backgroundColor: THEME.bg_white,
  },
  content: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingTop: DIMENSIONS.SPACING.l,
    paddingBottom: DIMENSIONS.SPACING.xl,
  },
});
