import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';

interface DeliveryPageProps {
  title: string;
  isLoading?: boolean;
  /** False on the page with the questions itself. */
  hasQuestions?: boolean;
  children: ReactNode;
}

/** The frame of the pages on which a plastic card is followed. */
export function DeliveryPage({ title, isLoading, hasQuestions = true, children }: DeliveryPageProps) {
  const navigation = useNavigation();
  const { bottom } = useInsets();
  return (
    <Screen
      navigation={navigation}
      isLoading={isLoading}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
    >
      <TopHeader text={title} onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={[styles.page, { paddingBottom: DIMENSIONS.SPACING.l + bottom }]}>
        {children}
        {hasQuestions && (
          <UnderlineButton
            text="Questions about the delivery"
            color="primary"
            onPress={() => navigation.navigate('CardDeliveryFaq')}
          />
        )}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingTop: DIMENSIONS.SPACING.l },
});
