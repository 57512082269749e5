/*
 * Shows a card with an icon, a title, a text and, if the banner has one, a button label. The whole
 * card is the press target, not only the label. A press is logged first and then either opens the
 * page named by the banner or calls the parent's `notify`.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Touchable } from '../../../ui/buttons/Touchable';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { ProfileBanner } from './profileBanners';

interface NewDashboardBannerProps {
  banner: ProfileBanner;
  /**
   * True if this is the only banner. Otherwise the banner is narrower, so that the customer sees a part of the next
   * banner.
   */
  isAlone: boolean;
  /**
   * Called for banners whose button has no page to open.
   */
  notify: () => void;
}

/** Banner on the profile page that suggests something, such as a request for a higher credit limit. */
export function NewDashboardBanner({ banner, isAlone, notify }: NewDashboardBannerProps) {
  const navigation = useNavigation();
  const { title, body, icon, button, event } = banner;
  const press = () => {
    // A banner without a button is plain information. It is also disabled below and has no button
    // role, so screen readers don't announce it as pressable.
    if (!button) return;
    // `pageName` comes after the spread, so it takes precedence over a page name in the banner's
    // own event.
    EventLogger.actionEvent({ ...event, pageName: 'DashboardProfileScreen' });
    if ('redirectTo' in button) navigation.navigate(button.redirectTo);
    else notify();
  };
  return (
    <Touchable
      onPress={press}
      disabled={!button}
      role={button ? 'button' : 'none'}
      style={[styles.card, { width: DIMENSIONS.CONTAINER_WIDTH * (isAlone ? 1 : 0.88) }]}
    >
      <RoundIcon name={icon} size={48} />
      <View style={styles.texts}>
        <VynText size="m" fontStyle="bold" textAlign="left">
          {title}
        </VynText>
        <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.body}>
          {body}
        </VynText>
        {button && (
          <VynText fontStyle="bold" color="primary" textAlign="left" style={styles.button}>
            {button.title}
          </VynText>
        )}
      </View>
    </Touchable>
  );
}

/**
 * In a row of banners, the cards stretch to the tallest one. The automatic top margin moves the
 * button label to the bottom edge, so the labels line up even if the texts differ in length.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: DIMENSIONS.SPACING.r, padding: DIMENSIONS.SPACING.r, ...PANEL_STYLE },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  body: { lineHeight: 18 },
  button: { marginTop: 'auto', paddingTop: DIMENSIONS.SPACING.xs },
});
