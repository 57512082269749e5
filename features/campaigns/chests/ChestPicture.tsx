/*
 * Draws a treasure chest from stacked SVG layers and moves it with two animated values. One value
 * swings the coins, body and lid together while the chest shakes. The other runs from 0 for closed
 * to 1 for open and drives the glow, the rising coins and the lifting lid, so these stay in step.
 * Each value is set by its own effect, whose cleanup stops a running animation before the next one
 * starts. With reduced motion the chest does not shake, and the lid value jumps straight to its
 * end.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { displayInfo } from '../../../platform/displayInfo';
import { palette } from '../../../ui/theme/palette';
import { SCREEN_HEIGHT } from '../../../ui/theme/THEME';

interface ChestPictureProps {
  isShaking: boolean;
  isOpen: boolean;
}

/**
 * The native driver can animate opacity and transforms but not layout properties such as height,
 * so the animated styles below keep to these two kinds.
 */
const useNativeDriver = displayInfo.nativeDriver;

export function ChestPicture({ isShaking, isOpen }: ChestPictureProps) {
  const [shake] = useState(() => new Animated.Value(0));
  // Starts at the end position for the first isOpen, so a chest that is mounted open appears open
  // at once instead of playing the opening.
  const [lid] = useState(() => new Animated.Value(isOpen ? 1 : 0));

  useEffect(() => {
    if (!isShaking || displayInfo.reducesMotion()) return;
    const turn = (toValue: number, duration: number) =>
      Animated.timing(shake, { toValue, duration, easing: Easing.inOut(Easing.quad), useNativeDriver });
    // One cycle takes 70 + 140 + 70 = 280 ms. It begins and ends at 0, so the loop repeats without
    // a jump.
    const shaking = Animated.loop(Animated.sequence([turn(1, 70), turn(-1, 140), turn(0, 70)]));
    shaking.start();
    // Stopping leaves the value wherever the swing was, so it is also set back to 0. Otherwise the
    // chest could stay tilted.
    return () => {
      shaking.stop();
      shake.setValue(0);
    };
  }, [isShaking, shake]);

  useEffect(() => {
    const toValue = isOpen ? 1 : 0;
    if (displayInfo.reducesMotion()) return lid.setValue(toValue);
    // Opening overshoots 1 and then settles because of Easing.back. The interpolations are not
    // clamped, so the lid briefly goes past its final height and angle.
    const moving = Animated.timing(lid, {
      toValue,
      duration: isOpen ? 500 : 200,
      easing: isOpen ? Easing.out(Easing.back(2)) : Easing.linear,
      useNativeDriver,
    });
    moving.start();
    // The value is not reset here, so if isOpen changes halfway, the next animation continues from
    // the current position.
    return () => moving.stop();
  }, [isOpen, lid]);

  const rotate = shake.interpolate({ inputRange: [-1, 1], outputRange: ['-4deg', '4deg'] });
  // Maps the lid value to a range of numbers. With rising(30, 0) the coins start 30 lower, are 15
  // lower at 0.5 and reach their place at 1.
  const rising = (from: number, to: number) =>
    lid.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return (
    <View style={styles.box}>
      <Animated.View style={[styles.layer, { opacity: lid, transform: [{ scale: rising(0.5, 1) }] }]}>
        <Svg width="100%" height="100%" viewBox="0 0 240 220">
          <Circle cx={120} cy={104} r={92} fill={palette.amberTint} />
          <Path
            d="M120 4V30M48 32L66 52M192 32L174 52M14 100H40M200 100H226"
            stroke={palette.gold}
            strokeWidth={7}
            strokeLinecap="round"
          />
        </Svg>
      </Animated.View>
      <Animated.View style={[styles.layer, { transform: [{ rotate }] }]}>
        <Animated.View style={[styles.layer, { transform: [{ translateY: rising(30, 0) }], opacity: lid }]}>
          <Svg width="100%" height="100%" viewBox="0 0 240 220">
            {[88, 120, 152].map((x, coin) => (
              <Circle
                key={x}
                cx={x}
                cy={coin === 1 ? 88 : 100}
                r={18}
                fill={palette.gold}
                stroke={palette.amber}
                strokeWidth={4}
              />
            ))}
          </Svg>
        </Animated.View>
        <Svg width="100%" height="100%" viewBox="0 0 240 220" style={styles.layer}>
          <Rect x={44} y={112} width={152} height={86} rx={12} fill={palette.blue} />
          <Path d="M44 124H196" stroke={palette.deepBlue} strokeWidth={10} />
          <Path d="M70 112V198M170 112V198" stroke={palette.gold} strokeWidth={10} />
        </Svg>
        <Animated.View
          style={[
            styles.layer,
            { transform: [{ translateY: rising(0, WIDTH * -0.19) }, { rotate: lid.interpolate(tilt) }] },
          ]}
        >
          <Svg width="100%" height="100%" viewBox="0 0 240 220">
            <Path d="M38 116V100A48 48 0 0 1 86 52H154A48 48 0 0 1 202 100V116Z" fill={palette.deepBlue} />
            <Path d="M70 56V116M170 56V116" stroke={palette.gold} strokeWidth={10} />
            <Rect x={102} y={96} width={36} height={40} rx={8} fill={palette.gold} />
            <Circle cx={120} cy={112} r={6} fill={palette.ink} />
          </Svg>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

/**
 * Like WIDTH and styles, this is declared below the component but read only while it renders, when
 * the module has already been loaded.
 */
const tilt = { inputRange: [0, 1], outputRange: ['0deg', '-9deg'] };
/** Small phones show a narrower chest, so that the prize fits below the chest. */
const WIDTH = Math.min(216, SCREEN_HEIGHT * 0.27);
/**
 * The box has the same 240 by 220 proportions as the viewBoxes, so the layers line up. From a
 * screen height of 800 the width is 216 and the height 198.
 */
const styles = StyleSheet.create({
  box: { width: WIDTH, height: (WIDTH * 220) / 240, alignSelf: 'center' },
  layer: { position: 'absolute', width: '100%', height: '100%' },
});
