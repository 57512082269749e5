import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { graphics } from '../../../platform/graphics';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface PreviousSectionProps {
  isOpen: boolean;
  onPress: () => void;
  /** Drawn while it is open. */
  children: ReactNode;
}

/** Earlier bills, out of the way until somebody wants them. */
export function PreviousSection({ isOpen, onPress, children }: PreviousSectionProps) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(turn, {
      toValue: isOpen ? 1 : 0,
      duration: graphics.reducesMotion() ? 0 : 300,
      useNativeDriver: graphics.nativeDriver,
    }).start();
  }, [isOpen, turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <>
      <Touchable state={{ expanded: isOpen }} onPress={onPress} style={styles.header}>
        <VynText size="s" fontStyle="bold" textAlign="left" style={styles.title}>
          {`${isOpen ? 'Hide' : 'Show'} Previous Statements`}
        </VynText>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Icon name="keyboard-arrow-down" color={THEME.text_gray} />
        </Animated.View>
      </Touchable>
      {isOpen && children}
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    minHeight: 44,
  },
  title: { flex: 1 },
});
