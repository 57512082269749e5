/*
 * Puts a repayment page's content into a centred, scrolling column below a header, and decides
 * where the two ways back lead. Loading, error and footer props pass unchanged to
 * `ScreenWithHeader`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import { Icon } from '../../ui/icons/Icon';
import { PullToRefresh } from '../../ui/PullToRefresh';
import type { ScreenProps } from '../../ui/Screen';
import { ScreenWithHeader } from '../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';

interface RepaymentPageProps
  extends Pick<ScreenProps, 'isLoading' | 'isError' | 'errorConfig' | 'footer' | 'children'> {
  title: string;
  /**
   * Called when the customer presses the back arrow or the hardware back button. If it is missing, the previous page
   * opens.
   */
  onBack?: () => void;
  /** Called instead of `onBack` when the customer presses the hardware back button. */
  onBackKey?: () => void;
  /**
   * Without it, the header shows no help icon.
   */
  onHelp?: () => void;
  /**
   * Without it, the page can't be pulled to refresh.
   */
  onRefresh?: () => void;
}

export function RepaymentPage({
  title,
  onBack,
  onBackKey,
  onHelp,
  onRefresh,
  children,
  ...screen
}: RepaymentPageProps) {
  const navigation = useNavigation();
  // The arrow uses `leave`, and the hardware button falls back to it. With only `onBackKey` set,
  // the arrow still opens the previous page.
  const leave = onBack ?? navigation.goBack;
  return (
    <ScreenWithHeader
      {...screen}
      navigation={navigation}
      title={title}
      onArrowPress={leave}
      onBackPress={() => {
        // Returning true afterwards reports the press as handled, so that React Native's default
        // back action doesn't follow.
        (onBackKey ?? leave)();
        return true;
      }}
      right={onHelp && <Icon name="help-outline" color={THEME.text_white} />}
      rightLabel="Help"
      onRightPress={onHelp}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}
        refreshControl={onRefresh && <PullToRefresh title="Refreshing" onRefresh={onRefresh} />}
      >
        {children}
      </ScrollView>
    </ScreenWithHeader>
  );
}

/**
 * `flexGrow` lets short content fill the visible height, while longer content still scrolls.
 */
const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexGrow: 1,
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
});
