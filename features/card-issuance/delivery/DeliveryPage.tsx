/*
 * Frames the delivery pages with a header, a scrolling column and an optional footer. The footer
 * is handed to the screen and not placed in the scroll view, so it isn't part of the scrolling
 * content.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS } from '../../../ui/theme/THEME';

interface DeliveryPageProps {
  title: string;
  /**
   * Only passed on to the screen, which deals with the loading state.
   */
  isLoading?: boolean;
  /** True if the page has a link to the frequently asked questions. False on the page that answers them. */
  hasQuestions?: boolean;
  footer?: ReactNode;
  children: ReactNode;
}

/**
 * The link to the questions comes after the page's own content and is shown unless a page turns it
 * off.
 */
export function DeliveryPage({ title, isLoading, hasQuestions = true, footer, children }: DeliveryPageProps) {
  const navigation = useNavigation();
  return (
    <ScreenWithHeader navigation={navigation} isLoading={isLoading} title={title} footer={footer}>
      <ScrollView contentContainerStyle={styles.page}>
        {children}
        {hasQuestions && (
          <UnderlineButton
            text="Questions about card delivery"
            onPress={() => navigation.navigate('CardDeliveryFaq')}
          />
        )}
      </ScrollView>
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
});
