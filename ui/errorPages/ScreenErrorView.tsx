import { useRoute } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteName } from '../../core/navigation/Routes';
import { useNavigation } from '../../core/navigation/useNavigation';
import { AnnouncedText } from '../AnnouncedText';
import { VynButton } from '../buttons/VynButton';
import { TopHeader } from '../headers/TopHeader';
import { ItemSeparator } from '../ItemSeparator';
import { ErrorIllustration } from '../illustrations/ErrorIllustration';
import { SCREEN_WIDTH, THEME } from '../theme/THEME';

export interface ScreenErrorViewProps {
  errorTitle?: string;
  errorDescription?: string;
  retryBtnText?: string;
  onRetryPress?: () => void;
  /**
   * Route that the button opens instead of calling `onRetryPress`. Set `redirectMethod` too, because its default "pop"
   * returns to the previous page.
   */
  redirectTo?: RouteName;
  redirectMethod?: 'pop' | 'navigate' | 'replace' | 'push';
  /** Called when the customer taps the back arrow. By default, the previous page opens. */
  handleErrorBackPress?: () => void;
}

export const ScreenErrorView = memo(function ScreenErrorView({
  errorTitle = 'Something went wrong',
  errorDescription,
  onRetryPress,
  redirectTo,
  retryBtnText = onRetryPress && !redirectTo ? 'Retry' : 'Go Back',
  redirectMethod = 'pop',
  handleErrorBackPress,
}: ScreenErrorViewProps) {
  const navigation = useNavigation();
  // The home tab has no back arrow, because the pages below it belong to the login and only open the home tab again.
  const canLeave = useRoute().name !== 'HomeScreen' && navigation.canGoBack();
  const leave = () => {
    if (redirectMethod === 'pop' || !redirectTo) navigation.pop();
    else navigation[redirectMethod](redirectTo);
  };

  return (
    <View style={styles.page}>
      <TopHeader
        backgroundColor={THEME.bg_white}
        color={THEME.bg_black}
        onBackPress={handleErrorBackPress ?? (canLeave ? navigation.goBack : undefined)}
      />
      <View style={styles.column}>
        <ErrorIllustration width={SCREEN_WIDTH * 0.7} />
        <ItemSeparator height={THEME.SPACING.l} />
        <AnnouncedText size="l" fontStyle="bold" accessibilityRole="header">
          {errorTitle}
        </AnnouncedText>
        <ItemSeparator height={THEME.SPACING.s} />
        <AnnouncedText size="xxs" color={THEME.text_body_main} style={styles.description}>
          {errorDescription}
        </AnnouncedText>
        <ItemSeparator height={THEME.SPACING.xxxl} />
        <VynButton text={retryBtnText} onPress={redirectTo || !onRetryPress ? leave : onRetryPress} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: THEME.bg_white },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: '20%' },
  description: { width: SCREEN_WIDTH / 1.4 },
});
