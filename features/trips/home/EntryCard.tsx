/*
 * Draws a tappable line of text with a round badge at its end, which leads to another page of the
 * travel planner. The caller supplies the text, the target, the event name and the badge's
 * content, and can override the colours. A tap is first logged through `logTripAction` and then
 * navigates.
 */
import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logTripAction } from '../logTripAction';

interface EntryCardProps {
  text: string;
  /**
   * A closed list of routes that `open` can reach without parameters. A new target must be added
   * here before a card can use it.
   */
  to: 'VynTripsStory' | 'SelectDestination' | 'WishlistScreen';
  /** Name of the analytics event that a tap logs. */
  action: string;
  /** Icon or text inside the round badge at the end of the line. */
  children: ReactNode;
  badgeColor?: string;
  backgroundColor?: string;
  color?: string;
}

export function EntryCard({
  text,
  to,
  action,
  children,
  badgeColor = THEME.bg_white,
  backgroundColor = THEME.bg_white,
  color = THEME.text_black,
}: EntryCardProps) {
  const navigation = useNavigation();
  // Taken from the current route rather than from a prop, so a card that is used on several pages,
  // such as the one in `CreateNewtrip`, logs the page on which it was tapped.
  const pageName = useRoute().name;
  const open = () => {
    logTripAction(pageName, action);
    navigation.navigate(to);
  };
  return (
    <Touchable onPress={open} style={[styles.card, { backgroundColor }]}>
      <VynText fontStyle="medium" color={color} textAlign="left" style={styles.text}>
        {text}
      </VynText>
      <View style={[styles.badge, { backgroundColor: badgeColor }]}>{children}</View>
    </Touchable>
  );
}

/**
 * The badge is a circle because its radius of 14 is half of its width and height of 28.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    minHeight: 52,
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    ...SHADOW.level_1,
  },
  text: { flex: 1 },
  badge: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
});
