/*
 * Draws a banner from a record: a title, a body, a label that looks like a button, and a picture.
 * The options are looked at first, so a hidden banner gives nothing and a loading one gives a
 * placeholder. The whole banner is a single touch target: a press anywhere on it logs the record's
 * event and opens the button's page.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import type { RouteName } from '../../../core/navigation/Routes';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Pages that the banner can open. They need no parameters. */
type PlainRoute = Extract<RouteName, 'ReferralProgram' | 'IncreaseLimit' | 'LimitIncreaseLandingPage'>;

export interface BannerRecord {
  title: string;
  /**
   * The body and the image are ready-made nodes, which the banner only arranges.
   */
  body: ReactNode;
  button: { title: string; action: 'redirect'; redirectTo: PlainRoute };
  image: ReactNode;
  options: { hideBanner: boolean; isLoading?: boolean; actionEvent?: Record<string, unknown> };
}

interface DashboardBannerProps {
  data: BannerRecord;
  /**
   * Asks for no more than navigate, so that different kinds of navigation objects can be passed.
   */
  navigation: Pick<AppNavigation, 'navigate'>;
}

export function DashboardBanner({ data, navigation }: DashboardBannerProps) {
  const { title, body, button, image, options } = data;
  // Tested before isLoading, so that a banner that is to stay hidden doesn't flash a placeholder.
  if (options.hideBanner) return null;
  // Uses the same card style as the finished banner, so what stands below it doesn't move when the
  // content arrives.
  if (options.isLoading) return <Skeleton style={styles.card} />;

  const follow = () => {
    // The event is optional; without one, the press still opens the page.
    if (options.actionEvent) EventLogger.actionEvent(options.actionEvent);
    navigation.navigate(button.redirectTo);
  };
  return (
    <Touchable onPress={follow} style={[styles.card, styles.row]}>
      <View style={styles.texts}>
        <VynText size="m" fontStyle="bold" textAlign="left">
          {title}
        </VynText>
        {body}
        <View style={styles.button}>
          <VynText size="xs" fontStyle="bold" color="white">
            {button.title}
          </VynText>
        </View>
      </View>
      <View style={styles.image}>{image}</View>
    </Touchable>
  );
}

/**
 * The row layout is separate from the card because the placeholder needs only the card's size and
 * panel. The texts and the image share the inner width 3 to 2: of 300, they get 180 and 120.
 */
const styles = StyleSheet.create({
  card: { width: DIMENSIONS.CONTAINER_WIDTH, height: 180, ...PANEL_STYLE },
  row: { flexDirection: 'row', alignItems: 'center', padding: DIMENSIONS.SPACING.r },
  texts: { flex: 3, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.s },
  button: {
    marginTop: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_button,
  },
  image: { flex: 2, alignItems: 'center' },
});
