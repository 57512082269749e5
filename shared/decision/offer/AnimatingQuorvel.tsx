import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { displayInfo } from '../../../platform/displayInfo';
import { QuorvelFront } from '../../card/face/QuorvelFront';

/** Shows the customer's card with a slow 3D animation. */
export function AnimatingQuorvel() {
  const firstName = useSession((data) => data.firstName);
  const lastName = useSession((data) => data.lastName);
  const rocking = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    if (displayInfo.reducesMotion()) return;
    const towards = (toValue: number) =>
      Animated.timing(rocking, {
        toValue,
        duration: 2000,
        easing: Easing.inOut(Easing.cubic),
        useNativeDriver: displayInfo.nativeDriver,
      });
    const loop = Animated.loop(Animated.sequence([towards(1), towards(0)]));
    loop.start();
    return () => loop.stop();
  }, [rocking]);

  const between = <Value extends number | string>(start: Value, end: Value) =>
    rocking.interpolate({
      inputRange: [0, 1],
      // This cast is safe, because `start` and `end` are both numbers or both strings.
      outputRange: [start, end] as number[] | string[],
    });

  return (
    <View style={styles.box}>
      <Animated.View
        style={[
          styles.card,
          {
            transform: [
              { perspective: 500 },
              { scale: between(0.85, 1) },
              { rotateX: '30deg' },
              { rotateY: between('20deg', '10deg') },
              { rotateZ: between('-38deg', '-30deg') },
            ],
          },
        ]}
      >
        <QuorvelFront firstName={firstName || 'Your'} lastName={lastName || 'Name'} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  // Leaves room at the sides, because the card needs more width while it is rotated.
  card: { height: '88%', alignItems: 'center', justifyContent: 'center' },
});
