/*
 * Draws one UPI tile from partial data and starts the flow that the tile points to. The component
 * fills in what the data leaves out, and a press hands the tile's redirect value to `press`. That
 * function either logs an error and stops, or records the click and starts the flow.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { UpiTile } from '../../../shared/upi/bridge/upiTiles';
import { startUpiFlow } from '../../../shared/upi/home/startFromHere';
import { getLogo } from '../../../shared/upi/home/upiLogos';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

function press(redirectValue: string | undefined): void {
  if (!redirectValue) {
    // The tile's data is partial, so the value can be undefined or empty. The press then ends with
    // a log entry, and no flow starts.
    const error = createQuorvelUPIError('redirectValue not present on press of QuorvelUPIBtn');
    EventLogger.errorLog({ type: EventLogger.errorTypes.ERROR, error });
    return;
  }
  // The value becomes part of the action's name: "ABC" is logged as "ExploreClickABC".
  EventLogger.actionEvent({ pageName: 'DashboardHome', action: `ExploreClick${redirectValue}` });
  startUpiFlow(redirectValue);
}

/** Shows the customer's UPI status in a tile. Pressing the tile opens the next step, for example the UPI setup. */
export const QuorvelUPIBtn = memo(function QuorvelUPIBtn({ data }: { data: Partial<UpiTile> }) {
  // These defaults replace undefined only, so an empty title stays empty.
  const { title = '', backgroundColor = THEME.bg_white, textAlign = 'center' } = data;
  return (
    <Touchable
      label={title}
      onPress={() => press(data.redirectionAction?.redirectValue)}
      style={[styles.tile, { backgroundColor }]}
    >
      <View style={styles.logo}>{getLogo(data)}</View>
      <VynText fontStyle="bold" color={data.textColor ?? THEME.text_black} textAlign={textAlign}>
        {title}
      </VynText>
    </Touchable>
  );
});

/**
 * On a screen 400 wide, a tile is 116.4 wide.
 */
const styles = StyleSheet.create({
  tile: {
    width: SCREEN_WIDTH * 0.291,
    height: 140,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    ...SHADOW.level_1,
  },
  logo: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
