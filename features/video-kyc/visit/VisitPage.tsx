import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { AboveKeyboard } from '../../../ui/sheets/AboveKeyboard';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { Pkycsteps } from './Pkycsteps';

interface VisitPageProps {
  title: string;
  /** Of the three steps in which a visit is booked. */
  step?: 1 | 2 | 3;
  isLoading?: boolean;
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
  const { title, step, isLoading, onBack, button, scroll, sheet, children } = props;
  const goBack = () => {
    onBack?.();
    return true;
  };
  return (
    <Screen navigation={useNavigation()} isLoading={isLoading} onBackPress={goBack} hasSafeArea>
      <AboveKeyboard style={styles.fill}>
        <CommonHeader text={title} showBack={onBack !== undefined} onBackPress={goBack} />
        <ScrollView ref={scroll} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
          {step && <Pkycsteps activeStep={step} />}
          {children}
        </ScrollView>
        <View style={styles.foot}>
          <VynButton
            text={button.text}
            type={button.isReady === false ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
            width={VynButtonWidthSize.LARGE}
            onPress={button.onPress}
          />
        </View>
      </AboveKeyboard>
      {sheet}
    </Screen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.m,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  foot: { paddingVertical: DIMENSIONS.SPACING.r },
});
