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
  /** White cards lie on the ground. */
  hasCards?: boolean;
  /** Of the three steps in which a visit is booked. */
  step?: 1 | 2 | 3;
  /** Without it there is no way back from here. */
  onBack?: () => void;
  button: { text: string; isReady?: boolean; onPress: () => void };
  scroll?: Ref<ScrollView>;
  /** Over the page. */
  sheet?: ReactNode;
  children: ReactNode;
}

/** A page on the way to a visit at the door. */
export function VisitPage(props: VisitPageProps) {
  const { title, hasCards = false, step, onBack, button, scroll, sheet, children, ...screen } = props;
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
