/*
 * Puts a page's content into a common frame of header, scroll area, footer button and optional
 * sheet. The calling page keeps the state and passes callbacks; props that aren't used here, such
 * as `isLoading`, go on to `Screen`. The header and `Screen` share one back handler. The sheet is
 * placed beside the scroll area, so it doesn't scroll with the content.
 */
import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen, type ScreenProps } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { Pkycsteps } from './Pkycsteps';

interface VisitPageProps extends Pick<ScreenProps, 'isLoading'> {
  title: string;
  /** True if the page has white boxes, which need a coloured background. */
  hasCards?: boolean;
  /**
   * Without it, no step indicator is shown. It counts from 1: a 0 would pass through the `step &&`
   * test below as a bare number, which React Native can't render outside a text.
   */
  step?: 1 | 2 | 3;
  /** Undefined if the applicant can't go back from this page. */
  onBack?: () => void;
  /**
   * A missing `isReady` counts as ready; only an explicit false makes the button inactive.
   */
  button: { text: string; isReady?: boolean; onPress: () => void };
  scroll?: Ref<ScrollView>;
  sheet?: ReactNode;
  children: ReactNode;
}

/** Layout of the pages for booking an agent's visit. */
export function VisitPage(props: VisitPageProps) {
  const { title, hasCards = false, step, onBack, button, scroll, sheet, children, ...screen } = props;
  // Returns true even if there is no `onBack`. By React Native's convention for back handlers,
  // true means that the press has been dealt with, so no default action follows.
  const goBack = () => {
    onBack?.();
    return true;
  };
  return (
    <Screen
      {...screen}
      screenBgColor={hasCards ? THEME.bg_primary_background : undefined}
      navigation={useNavigation()}
      onBackPress={goBack}
      footer={
        <VynButton
          text={button.text}
          type={button.isReady === false ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
          onPress={button.onPress}
        />
      }
    >
      <CommonHeader text={title} showBack={onBack !== undefined} onBackPress={goBack} />
      <ScrollView
        ref={scroll}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.page, hasCards && styles.cards]}
      >
        {step && <Pkycsteps activeStep={step} />}
        {children}
      </ScrollView>
      {sheet}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.m,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  cards: { paddingTop: DIMENSIONS.SPACING.l },
});
