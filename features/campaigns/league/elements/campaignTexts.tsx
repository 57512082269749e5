/*
 * Small elements of a league page that hold no state and send no requests: texts, a fixed hint, an
 * empty space and a line. Those that take data read one field of the backend's element.
 */
import { StyleSheet, View } from 'react-native';
import { numberAt, stringAt } from '../../../../core/helpers/lookups';
import { DashedLine } from '../../../../ui/DashedLine';
import { ItemSeparator } from '../../../../ui/ItemSeparator';
import { Icon } from '../../../../ui/icons/Icon';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import type { CampaignElement } from './CampaignElement';

type Element = Pick<CampaignElement, 'compDetails'>;

export const Heading = ({ compDetails }: Element) => (
  <VynText size="l" fontStyle="bold" accessibilityRole="header" style={styles.heading}>
    {stringAt('text', compDetails)}
  </VynText>
);

export const OnlyText = ({ compDetails }: Element) => (
  <VynText size="s" fontStyle="bold" style={styles.text}>
    {stringAt('text', compDetails)}
  </VynText>
);

/**
 * Ignores the backend's data: icon and text are fixed in the app.
 */
export const IconText = () => (
  <View style={styles.iconText}>
    <Icon name="help-outline" size={20} color={THEME.waitlist_blue} />
    <VynText size="s" fontStyle="bold">
      How to play
    </VynText>
  </View>
);

/**
 * `??` replaces only a missing height, so a 0 from `numberAt` stays 0 instead of becoming 20.
 */
export const SpacePadding = ({ compDetails }: Element) => (
  <ItemSeparator height={numberAt('height', compDetails) ?? 20} />
);

/**
 * Needs no data, so getScreenComponents can add a separator that consists of a type alone.
 */
export const Separator = () => <DashedLine style={styles.line} />;

const styles = StyleSheet.create({
  heading: { width: DIMENSIONS.CONTAINER_WIDTH, marginBottom: DIMENSIONS.SPACING.r },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 22 },
  iconText: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  line: { width: SCREEN_WIDTH * 0.95, marginVertical: DIMENSIONS.SPACING.s },
});
