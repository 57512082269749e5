import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import type { CardNetwork } from '../../../../core/records/PRODUCT_CONSTANTS';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { graphics } from '../../../../platform/graphics';
import { QuorvelFront } from '../../../../shared/card/face/QuorvelFront';
import { SCREEN_HEIGHT } from '../../../../ui/theme/THEME';

interface FloatingCardProps {
  bankCode: string | null;
  /** Null: not known yet. */
  network: CardNetwork | null;
}

/** The card that is to come, floating up and down. */
export function FloatingCard({ bankCode, network }: FloatingCardProps) {
  const firstName = useSession((data) => data.firstName);
  const lastName = useSession((data) => data.lastName);
  const [height] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (graphics.reducesMotion()) return;
    const towards = (toValue: number) =>
      Animated.timing(height, {
        toValue,
        duration: 1500,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: graphics.nativeDriver,
      });
    const floating = Animated.loop(Animated.sequence([towards(-20), towards(0)]));
    floating.start();
    return () => floating.stop();
  }, [height]);
  return (
    <Animated.View
      style={[
        styles.card,
        {
          transform: [
            { perspective: 400 },
            { translateY: height },
            { rotateX: '10deg' },
            { rotateY: '-20deg' },
            { rotateZ: '5deg' },
          ],
        },
      ]}
    >
      <QuorvelFront
        firstName={firstName}
        lastName={lastName}
        bankCode={bankCode}
        network={network}
        hideNetwork={network === null}
        material="PLASTIC"
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { height: SCREEN_HEIGHT * 0.4, alignItems: 'center', justifyContent: 'center' },
});
