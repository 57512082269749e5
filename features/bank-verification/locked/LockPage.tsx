import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { TOUCH_SIZE } from '../../../ui/buttons/Touchable';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Screen } from '../../../ui/Screen';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RippleButton } from '../RippleButton';

interface LockPageProps {
  title: string;
  /** Without it the page can't be left. */
  onBack?: () => void;
  children: ReactNode;
}

/** The bank has locked the way on. */
export function LockPage({ title, onBack, children }: LockPageProps) {
  const navigation = useNavigation();
  return (
    <Screen
      navigation={navigation}
      hasSafeArea
      onBackPress={() => {
        onBack?.();
        return true;
      }}
    >
      {onBack && (
        <View style={styles.back}>
          <RippleButton size={TOUCH_SIZE / 2} color={palette.ink} navigation={{ goBack: onBack }} />
        </View>
      )}
      <View style={styles.middle}>
        <RoundIcon name="lock" size={112} color={palette.red} backgroundColor={palette.redTint} />
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          {title}
        </VynText>
        {children}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  back: { paddingTop: DIMENSIONS.SPACING.l, paddingLeft: DIMENSIONS.SPACING.l },
  middle: {
    flex: 1,
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.r,
  },
});
