/*
 * Shows the conditions of UPI AutoPay in a sheet and continues the setup after a countdown or when
 * the customer presses Continue. The parent owns the visibility through `show`, and each opening
 * starts a new interval. Both ways of continuing go through `goOn`, which closes the sheet and
 * calls the parent. Closing the sheet clears the interval, so the setup doesn't continue.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AutoPayMethodConfig } from '../../../shared/repayment/autoPay/AutoPayMethodConfig';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RepaymentSheet } from '../RepaymentSheet';

interface LimitWarningModalProps {
  show: boolean;
  /**
   * Accepts only false, because the sheet can close itself but only the parent opens it.
   */
  setShow: (show: false) => void;
  onPressCTA: () => void;
}

const SECONDS = 5;

/**
 * Warns customers whose credit limit is higher than the largest amount that UPI AutoPay can debit. After a countdown,
 * the setup continues unless the customer has closed the sheet.
 */
export function LimitWarningModal({ show, setShow, onPressCTA }: LimitWarningModalProps) {
  const [left, setLeft] = useState(SECONDS);
  // Hiding the sheet also ends the countdown through the effect's cleanup. Without this, pressing
  // Continue would be followed by a second `onPressCTA` from the timer.
  const goOn = () => {
    setShow(false);
    onPressCTA();
  };
  // The interval outlives the render that started it. Through this ref it calls the latest `goOn`,
  // and so the latest `onPressCTA`, rather than the one from the moment the sheet opened.
  const newest = useRef(goOn);
  // Has no dependency list on purpose: the ref must be renewed after every render.
  useEffect(() => {
    newest.current = goOn;
  });
  useEffect(() => {
    if (!show) return;
    // The interval counts with this local variable, because `left` would keep the value from the
    // render in which the effect ran.
    let seconds = SECONDS;
    // Resets the display, which would otherwise still show the number left from the previous
    // opening.
    setLeft(seconds);
    const timer = setInterval(() => {
      seconds -= 1;
      // With 5 seconds, the first five ticks show 4, 3, 2, 1 and 0. The sixth tick reaches -1 and
      // continues, so 0 stays visible for a second.
      if (seconds >= 0) return setLeft(seconds);
      clearInterval(timer);
      newest.current();
    }, 1000);
    // Runs when `show` changes and when the component unmounts, so no countdown survives the
    // sheet.
    return () => clearInterval(timer);
  }, [show]);

  return (
    <RepaymentSheet title="UPI AutoPay Confirmation" isVisible={show} closeModal={() => setShow(false)}>
      <RoundIcon name="info" color={palette.white} backgroundColor={palette.amber} />
      <ScrollView style={styles.conditions} contentContainerStyle={styles.list}>
        {AutoPayMethodConfig.modalConditions().map(({ title, subPoints = [] }) => (
          <View key={title} style={styles.list}>
            <Point text={title} />
            {subPoints.map((text) => (
              <View key={text} style={styles.subPoint}>
                <Point text={text} />
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
      <View style={styles.countdown}>
        <View style={styles.circle}>
          <VynText fontStyle="bold">{left}</VynText>
        </View>
        <VynText size="xs">Redirecting to Autopay Set-up...</VynText>
      </View>
      <VynButton
        type={VynButtonTypes.ACTIVE}
        text="Continue"
        width={VynButtonWidthSize.LARGE}
        onPress={goOn}
      />
    </RepaymentSheet>
  );
}

const Point = ({ text }: { text: string }) => (
  <View style={styles.point}>
    <VynText size="xxs">•</VynText>
    <VynText size="xxs" textAlign="left" style={styles.text}>
      {text}
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  conditions: {
    maxHeight: SCREEN_HEIGHT * 0.4,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_yellow_info,
  },
  list: { gap: DIMENSIONS.SPACING.s, padding: DIMENSIONS.SPACING.xs },
  point: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s, paddingHorizontal: DIMENSIONS.SPACING.s },
  subPoint: { paddingLeft: DIMENSIONS.SPACING.r },
  text: { flex: 1, lineHeight: 18 },
  countdown: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: THEME.text_gray,
    borderRadius: 18,
  },
});
