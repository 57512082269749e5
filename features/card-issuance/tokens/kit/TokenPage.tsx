/*
 * Frame shared by the token pages: a black header above a white panel with rounded top corners
 * that holds the children. Every way back goes through the same rule, `canLeave`, whether it
 * starts in the header, in the loading state or with the screen's back event. `isLoading` is
 * handed to `Screen`, together with a white background.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { CommonHeader } from '../../../../ui/headers/CommonHeader';
import { Screen } from '../../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { useInsets } from '../../../../ui/useInsets';

interface TokenPageProps {
  title: string;
  isLoading?: boolean;
  onBack: () => void;
  /** False while the customer can't leave the page, for example because a request is pending. */
  canLeave?: boolean;
  children: ReactNode;
}

export function TokenPage({ title, isLoading, onBack, canLeave = true, children }: TokenPageProps) {
  const { bottom } = useInsets();
  // Used for both the header button and the screen's back event. It returns true even if the
  // customer can't leave: by React Native's convention for back handlers, that marks the press as
  // handled, so the default action doesn't close the page.
  const back = () => {
    if (canLeave) onBack();
    return true;
  };
  return (
    <Screen
      navigation={useNavigation()}
      isLoading={isLoading}
      onLoadingBack={canLeave ? onBack : undefined}
      onBackPress={back}
      barStyle="light-content"
      statusBgColor={THEME.bg_black}
      screenBgColor={isLoading ? THEME.bg_white : THEME.bg_black}
    >
      <CommonHeader
        text={title}
        color={THEME.text_white}
        backgroundColor={THEME.bg_black}
        onBackPress={back}
      />
      <View style={[styles.panel, { paddingBottom: DIMENSIONS.SPACING.r + bottom }]}>{children}</View>
    </Screen>
  );
}

/**
 * The black screen background shows behind the rounded top corners, and `overflow` keeps children
 * from painting over them. The bottom padding is set in the component, because it depends on the
 * device's inset.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.l,
    borderTopLeftRadius: DIMENSIONS.BORDER_RADIUS_3,
    borderTopRightRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
    overflow: 'hidden',
  },
});
