/*
 * Draws a titled list of question cards that open and close independently. The list component
 * turns the entries into cards, and the cards keep their own open state, so several answers can be
 * open at once. A press logs an event, prepares a layout animation and flips the state; the effect
 * that depends on this state then turns the arrow to match.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, LayoutAnimation, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { displayInfo } from '../../../../platform/displayInfo';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icons/Icon';
import { SectionTitle } from '../../../../ui/SectionTitle';
import { DIMENSIONS, SHADOW, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

export interface Faq {
  ques: string;
  ans: string;
}

/**
 * The question doubles as the React key, so questions must differ within one list. An empty list
 * still shows the title.
 */
export const RepaymentFaqComponent = ({ data }: { data: readonly Faq[] }) => (
  <View>
    <SectionTitle title="FAQs" />
    {data.map((entry, index) => (
      // `index` is only used for analytics.
      <DashboardFaq key={entry.ques} data={entry} index={index} />
    ))}
  </View>
);

function DashboardFaq({ data, index }: { data: Faq; index: number }) {
  const [isOpen, setIsOpen] = useState(false);
  // The ref keeps one animated value across renders. A new value in each render would start at 0
  // again and lose the arrow's current angle.
  const turn = useRef(new Animated.Value(0)).current;
  // Also runs on mount, where it goes from 0 to 0 and nothing moves. A press during the 200 ms
  // starts a new animation on the same value, so the arrow turns back from where it is.
  useEffect(() => {
    const toValue = isOpen ? 1 : 0;
    Animated.timing(turn, { toValue, duration: 200, useNativeDriver: displayInfo.nativeDriver }).start();
  }, [isOpen, turn]);

  const toggle = () => {
    EventLogger.actionEvent({ action: 'RepaymentFaqClicked', pageName: 'DashboardHome', key: index });
    // Must be called before the state changes, because it animates the next layout: the one in
    // which the answer appears or disappears.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.spring);
    setIsOpen(!isOpen);
  };
  // Maps the progress to an angle: 0 gives 0deg, 0.5 gives 90deg and 1 gives 180deg, where the
  // down arrow points up.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  return (
    <View style={styles.card}>
      <Touchable onPress={toggle} state={{ expanded: isOpen }} style={styles.question}>
        <View style={styles.bar} />
        <VynText size="xs" fontStyle="semiBold" textAlign="left" numberOfLines={3} style={styles.text}>
          {data.ques}
        </VynText>
        <Animated.View style={[styles.arrow, { transform: [{ rotate }] }]}>
          <Icon name="keyboard-arrow-down" size={18} color={THEME.bg_button} />
        </Animated.View>
      </Touchable>
      {isOpen && (
        <View style={styles.answer}>
          <View style={styles.dot} />
          <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.text}>
            {data.ans}
          </VynText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '85%',
    alignSelf: 'center',
    marginTop: DIMENSIONS.SPACING.sm,
    borderRadius: 12,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  question: {
    height: 100,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingRight: DIMENSIONS.SPACING.r,
  },
  bar: {
    width: 7,
    height: '60%',
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: THEME.bg_button,
  },
  text: { flex: 1, lineHeight: 19 },
  arrow: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_selected,
  },
  answer: {
    width: '85%',
    alignSelf: 'center',
    flexDirection: 'row',
    gap: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.r,
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: THEME.bg_insight,
  },
  dot: { width: 6, height: 6, marginTop: 6, borderRadius: 3, backgroundColor: '#0093F7' },
});
