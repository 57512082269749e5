import type { ReactNode } from 'react';
import { RefreshControl, ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import { TopHeader } from '../../ui/headers/TopHeader';
import { Icon } from '../../ui/icons/Icon';
import { Screen, type ScreenProps } from '../../ui/Screen';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';

interface RepaymentPageProps extends Pick<ScreenProps, 'isLoading' | 'isError' | 'errorConfig'> {
  title: string;
  /** Where the arrow and the back key lead, if not to the page before. */
  onBack?: () => void;
  /** Where the key leads, if not where the arrow does. */
  onBackKey?: () => void;
  onHelp?: () => void;
  /** The page can be pulled down to ask anew. */
  onRefresh?: () => void;
  /** Stays at the foot while the rest scrolls. */
  foot?: ReactNode;
  children?: ReactNode;
}

/** The frame of the pages about a bill and its payment. */
export function RepaymentPage({
  title,
  onBack,
  onBackKey,
  onHelp,
  onRefresh,
  foot,
  children,
  ...screen
}: RepaymentPageProps) {
  const navigation = useNavigation();
  const leave = onBack ?? navigation.goBack;
  return (
    <Screen
      {...screen}
      navigation={navigation}
      onBackPress={() => {
        (onBackKey ?? leave)();
        return true;
      }}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
    >
      <TopHeader
        text={title}
        onBackPress={leave}
        right={onHelp && <Icon name="help-outline" color={THEME.text_white} />}
        rightLabel="Help"
        onRightPress={onHelp}
      />
      <ScrollView
        contentContainerStyle={styles.page}
        refreshControl={onRefresh && <RefreshControl refreshing={false} onRefresh={onRefresh} />}
      >
        {children}
      </ScrollView>
      {foot}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexGrow: 1,
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
});
