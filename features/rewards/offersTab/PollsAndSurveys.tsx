/*
 * Loads the open polls and surveys each time the tab gets the focus and shows them as cards in a
 * horizontal strip. A card opens the matching screen or can be closed. Closing only changes the
 * local list and sends nothing but a log event, so the next successful load brings the items back.
 * A failed load is reported but not shown to the customer.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import type { OpenItem } from '../../../shared/support/surveys/surveyRecords';
import { fetchOpenItems } from '../../../shared/support/surveys/surveyRequests';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { Strip } from '../../../ui/Strip';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

const pageName = 'OffersScreen';

/**
 * Reports a failed load, except for an expired session. With an HTTP status, the text names only
 * the status, such as "Response 500 in getPollsAndSurveys at PollsAndSurveys". Without one, the
 * error itself is added to the text.
 */
function report(error: unknown): void {
  if (isSessionExpired(error)) return;
  const place = 'getPollsAndSurveys at PollsAndSurveys';
  const status = httpStatusOf(error);
  sendErrorToFirebase(status ? `Response ${status} in ${place}` : `Error in ${place}, ${error}`);
}

/** Shows polls and surveys that the customer hasn't answered yet. Renders nothing if there are none. */
export function PollsAndSurveys({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const [items, setItems] = useState<readonly OpenItem[]>([]);

  useFocusEffect(() => {
    // Each focus has its own flag. An answer that arrives after the focus is lost is dropped, so
    // it can't overwrite the result of a later load.
    let isInFront = true;
    // `report` is the second argument of `then`, so it handles only a failed request. The items
    // from the previous load stay in place in that case.
    fetchOpenItems('OFFERS').then((open) => isInFront && setItems(open), report);
    return () => {
      isInFront = false;
    };
  });

  // Polls and surveys have separate screens, but both take the identifier as `uuid`.
  const start = ({ isPoll, pollsSurveysUUId: uuid }: OpenItem) => {
    EventLogger.actionEvent({ pageName, action: isPoll ? 'StartPoll' : 'StartSurvey' });
    navigation.navigate(isPoll ? 'PollsScreen' : 'SurveysScreen', { uuid });
  };
  /**
   * Hides the poll or survey that the customer has closed, and also all polls and surveys to its left. This is
   * intended. They appear again when the tab gets the focus.
   */
  const close = (index: number) => {
    EventLogger.actionEvent({ pageName, action: 'CrossPress' });
    // With items A, B and C, closing B (index 1) leaves only C. Closing the last one empties the
    // list, and the whole strip disappears.
    setItems(items.slice(index + 1));
  };

  // This check has to come after the hooks, because React needs the same hooks on each render.
  if (items.length === 0) return null;
  return (
    <Strip
      data={items}
      gap={12}
      contentStyle={styles.strip}
      renderItem={(item, index) => (
        <View style={styles.card}>
          <VynText fontStyle="semiBold" textAlign="left" numberOfLines={3} style={styles.title}>
            {item.title || 'Tell us what you think'}
          </VynText>
          <Touchable label="Close" onPress={() => close(index)} style={styles.close}>
            <Icon name="close" size={18} color={THEME.text_gray} />
          </Touchable>
          <View style={styles.start}>
            <VynButton
              text={item.isPoll ? 'Vote' : 'Start survey'}
              type={VynButtonTypes.ACTIVE}
              width="auto"
              height={40}
              onPress={() => start(item)}
            />
          </View>
        </View>
      )}
    />
  );
}

/**
 * The close button is positioned absolutely and takes no space in the card. The title's right
 * margin has the width of that button, so that the text doesn't run under it. The `start` row
 * keeps the action button at its own width, because a column would stretch it across the card.
 */
const styles = StyleSheet.create({
  strip: { paddingHorizontal: SCREEN_WIDTH * 0.075 },
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    justifyContent: 'space-between',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  title: { marginRight: MIN_TOUCH_SIZE, lineHeight: 20 },
  close: {
    position: 'absolute',
    top: DIMENSIONS.SPACING.xs,
    right: DIMENSIONS.SPACING.xs,
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  start: { flexDirection: 'row' },
});
