import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Touchable } from './buttons/Touchable';
import { DIMENSIONS, THEME } from './theme/THEME';
import { type DashStyles, VerticalDashes } from './VerticalDashes';
import { VynText } from './VynText';

export interface TimelinePoint {
  /** Title of this point on the timeline. Each title must be unique. */
  title: string;
  subPoints?: readonly { title: string }[];
  /** Element below the texts, such as a link. `linkHandler` is called when the element is pressed. */
  link?: ReactNode;
  linkHandler?: () => void;
  bulletOptions?: { singlePointCustomBullet?: ReactNode };
  /** Colour of the line between this point and the next. */
  dashOptions?: { customDashColor?: string };
}

interface FDTimelineProps {
  data: readonly TimelinePoint[];
  hideTimeLineDashes?: boolean;
  /**
   * Element that replaces the dot of each point. A point's own `singlePointCustomBullet` is only shown if this prop is
   * set too.
   */
  customBullets?: ReactNode;
  titleTextStyles?: StyleProp<TextStyle>;
  dashStyles?: DashStyles;
  hideSubpointBullets?: boolean;
  textContentContainerStyles?: StyleProp<ViewStyle>;
  subpointsTextStyles?: StyleProp<TextStyle>;
}

/** Shows steps as a vertical timeline, with texts and an optional link for each step. */
export const FDTimeline = ({
  data,
  hideTimeLineDashes = false,
  customBullets,
  titleTextStyles,
  dashStyles,
  hideSubpointBullets = false,
  textContentContainerStyles,
  subpointsTextStyles,
}: FDTimelineProps) => (
  <View>
    {data.map(({ title, subPoints = [], link, linkHandler, bulletOptions, dashOptions }, index) => {
      const isLast = index === data.length - 1;
      const ownBullet = customBullets && bulletOptions?.singlePointCustomBullet;
      const ownColour = dashOptions?.customDashColor && { dashColor: dashOptions.customDashColor };
      return (
        <View key={title} style={styles.row}>
          <View style={styles.line}>
            {ownBullet ?? customBullets ?? <Bullet />}
            {!isLast && !hideTimeLineDashes && (
              <VerticalDashes {...dashStyles} {...ownColour} style={styles.dashes} />
            )}
          </View>
          <View style={[styles.texts, !isLast && styles.beforeNext, textContentContainerStyles]}>
            <VynText textAlign="left" style={[styles.title, titleTextStyles]}>
              {title}
            </VynText>
            {subPoints.map((point) => (
              <View key={point.title} style={styles.subPoint}>
                {!hideSubpointBullets && <View style={styles.dot} />}
                <VynText
                  size="xxs"
                  color={THEME.text_gray}
                  textAlign="left"
                  style={[styles.subText, subpointsTextStyles]}
                >
                  {point.title}
                </VynText>
              </View>
            ))}
            {link && <Touchable onPress={linkHandler}>{link}</Touchable>}
          </View>
        </View>
      );
    })}
  </View>
);

const Bullet = () => (
  <View style={styles.bullet}>
    <View style={styles.core} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  line: { width: 40, alignItems: 'center' },
  dashes: { flex: 1, marginVertical: DIMENSIONS.SPACING.xxs },
  texts: { flex: 1 },
  beforeNext: { paddingBottom: DIMENSIONS.SPACING.r },
  title: { maxWidth: '90%', lineHeight: 19 },
  subPoint: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s, marginTop: DIMENSIONS.SPACING.s },
  dot: { width: 8, height: 8, marginTop: 5, borderRadius: 4, backgroundColor: THEME.bullet_gray },
  subText: { flex: 1, lineHeight: 18 },
  bullet: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: THEME.bg_blue_fd,
  },
  core: { width: 9, height: 9, borderRadius: 5, backgroundColor: THEME.bg_blue_label },
});
