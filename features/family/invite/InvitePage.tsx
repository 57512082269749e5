/*
 * Lays out one page of the invitation flow: a back arrow, a round icon with a centered title, then
 * the page's own content, all in one scroll view. The footer goes to `Screen` instead, so it isn't
 * part of the scrolled content. The layout keeps no state of its own; callers pass everything
 * except the navigation.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { FormHeaders } from '../../../ui/forms/FormHeaders';
import { ARROW_TOP, BackArrow } from '../../../ui/headers/BackArrow';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';

interface InvitePageProps {
  icon: string;
  title: string;
  /**
   * A missing or empty subtitle reaches the header as an empty list, not as a list with an empty
   * line.
   */
  subtitle?: string;
  footer: ReactNode;
  children: ReactNode;
}

const ground = THEME.bg_primary_background;

export function InvitePage({ icon, title, subtitle, footer, children }: InvitePageProps) {
  const navigation = useNavigation();
  return (
    <Screen navigation={navigation} statusBgColor={ground} screenBgColor={ground} footer={footer}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <BackArrow
          icon="arrow-back"
          color={THEME.text_black}
          onPress={navigation.goBack}
          style={styles.back}
        />
        <FormHeaders.HeaderImageCenter title={title} subtitle={subtitle ? [subtitle] : []}>
          <RoundIcon name={icon} size={64} />
        </FormHeaders.HeaderImageCenter>
        {children}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.l, paddingTop: ARROW_TOP, paddingBottom: DIMENSIONS.SPACING.l },
  back: { alignSelf: 'flex-start', marginLeft: DIMENSIONS.SPACING.m },
});
