import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { Campaign } from '../../../shared/campaigns/visibleCampaigns';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { ComponenetsMapper } from './elements/ComponenetsMapper';
import { getScreenComponents } from './getScreenComponents';

interface ElementPageProps {
  league: Campaign;
  /** Untyped page description from the backend. */
  screen: unknown;
  /** True to show the page's title in the header. The other pages have a heading instead. */
  hasTitle?: boolean;
  isLoading?: boolean;
  hasFailed?: boolean;
  onRetry?: () => void;
  /** Content above the elements that the backend describes. */
  children?: ReactNode;
}

/** Renders a page of a league. The backend describes which elements the page contains. */
export function ElementPage({
  league,
  screen,
  hasTitle,
  isLoading,
  hasFailed,
  onRetry,
  children,
}: ElementPageProps) {
  const navigation = useNavigation();
  const {
    title = '',
    backgroundColor = THEME.bg_primary_background,
    components,
  } = getScreenComponents(screen);
  return (
    <Screen
      navigation={navigation}
      statusBgColor={backgroundColor}
      screenBgColor={backgroundColor}
      isError={hasFailed}
      errorConfig={{ onRetryPress: onRetry }}
    >
      <CommonHeader
        text={hasTitle ? title : ''}
        backgroundColor="transparent"
        onBackPress={navigation.goBack}
      />
      {isLoading ? (
        <VynLoader />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
          {children}
          <ComponenetsMapper componenets={components} campaignUUId={league.campaignUUId} />
        </ScrollView>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm, paddingBottom: DIMENSIONS.SPACING.xl },
});
