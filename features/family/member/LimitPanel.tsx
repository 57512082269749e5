/*
 * Fetches a member's limit and usage on request and fades them in. The panel has two views: a
 * prompt with a button while `figures` is null, and the two amounts once the request has delivered
 * them. Setting `figures` both switches the view and starts the animation. Nothing in here goes
 * back to the prompt, which takes a new mount.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useTask } from '../../../core/navigation/useTask';
import { displayInfo } from '../../../platform/displayInfo';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { fetchLimitFigures, type LimitFigures } from './memberRequests';

/**
 * `realId` selects the member for the request and the event, while `firstName` is only used in the
 * prompt.
 */
interface LimitPanelProps {
  realId: string;
  firstName: string;
}

/**
 * Shows how much of the monthly limit a family member has used. The amounts are hidden until the customer presses the
 * button. Change `key` to hide the amounts again.
 */
export function LimitPanel({ realId, firstName }: LimitPanelProps) {
  const [figures, setFigures] = useState<LimitFigures | null>(null);
  // Created once through the initialiser, so that every render uses the same animated value. A new
  // value on each render would reset the opacity to 0.
  const [opacity] = useState(() => new Animated.Value(0));
  const { isBusy, run } = useTask();

  useEffect(() => {
    // The amounts aren't on screen yet, so there is nothing to animate.
    if (!figures) return;
    // Runs from 0 to 1 in half a second. With reduced motion the duration is 0, but the animation
    // must still start, or the amounts would stay invisible.
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: displayInfo.reducesMotion() ? 0 : 500,
      useNativeDriver: displayInfo.nativeDriver,
    });
    fade.start();
    // Stops the animation if the panel is unmounted halfway, for example by a new `key`.
    return () => fade.stop();
  }, [figures, opacity]);

  const handlePressShowLimitsButton = () => {
    EventLogger.actionEvent({
      action: 'ShowLimitDetailsButtonClicked',
      pageName: 'FamilyMemberDetails',
      familyMemberRealId: realId,
    });
    // `figures` is set only after the request succeeds. After a failure it stays null, so the
    // button remains and can be pressed again.
    run(async () => setFigures(await fetchLimitFigures(realId)));
  };

  if (figures)
    return (
      <Animated.View style={[styles.row, { opacity }]}>
        <Figure title="Monthly Limit" amount={figures.limitAssigned} />
        <Figure title="Limit Utilised" amount={figures.limitUtilised} />
      </Animated.View>
    );
  return (
    <View style={styles.row}>
      <VynText textAlign="left" style={styles.text}>
        See {firstName}’s Limit Details
      </VynText>
      <VynButton
        text="Show"
        type={isBusy ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
        width={100}
        height={35}
        onPress={handlePressShowLimitsButton}
      />
    </View>
  );
}

const Figure = ({ title, amount }: { title: string; amount: number }) => (
  <View style={styles.figure}>
    <VynText size="xxs" color={THEME.text_gray} textAlign="left">
      {title}
    </VynText>
    <MoneyComp amount={amount} size="s" />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: DIMENSIONS.SPACING.sm },
  text: { flex: 1 },
  figure: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xs },
});
