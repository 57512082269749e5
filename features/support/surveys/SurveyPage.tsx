/*
 * Draws the common frame of the poll and survey pages: a header with a back button above a
 * scrolling column that stays clear of the keyboard.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { Screen } from '../../../ui/Screen';
import { AboveKeyboard } from '../../../ui/sheets/AboveKeyboard';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';

interface SurveyPageProps {
  title: string;
  isLoading: boolean;
  children: ReactNode;
}

/**
 * The loader replaces the children, which unmounts them. State that must survive loading, such as
 * the result of a poll, therefore has to live above this component.
 */
export function SurveyPage({ title, isLoading, children }: SurveyPageProps) {
  const navigation = useNavigation();
  return (
    <Screen navigation={navigation} barStyle="light-content" statusBgColor={THEME.bg_black} hasSafeArea>
      <TopHeader text={title} backgroundColor={THEME.bg_black} onBackPress={navigation.goBack} />
      {isLoading ? (
        <VynLoader />
      ) : (
        <AboveKeyboard style={styles.fill}>
          <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
            {children}
          </ScrollView>
        </AboveKeyboard>
      )}
    </Screen>
  );
}

/**
 * `flexGrow` stretches short content to the full height, which lets the survey's buttons sit at
 * the bottom.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: {
    flexGrow: 1,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
});
