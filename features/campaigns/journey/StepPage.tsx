/*
 * Turns the untyped data of a step into a page: a background image behind everything, a scrolling
 * column with an icon and texts, and an optional footer below the column. The texts are looked up
 * by name in `data`, whereas the footer comes from the caller, so the layout doesn't need to know
 * what a button does.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { stringAt } from '../../../core/helpers/lookups';
import { Footer } from '../../../ui/Footer';
import { Image } from '../../../ui/Image';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';

interface StepPageProps {
  data: unknown;
  footer?: ReactNode;
}

/** Layout for steps of a journey campaign that consist of an icon, a few texts and buttons. */
export function StepPage({ data, footer }: StepPageProps) {
  // Names and variables are matched by position, so both lists must keep the same order. A missing
  // icon or subtitle leaves out its element, but the elements for the title and `displayText` are
  // rendered even without a text.
  const [icon, title, subtitle, displayText] = ['icon', 'title', 'subtitle', 'displayText'].map((name) =>
    stringAt(name, data),
  );
  return (
    <View style={[styles.page, { backgroundColor: stringAt('metaData.background', data) }]}>
      <Image source={stringAt('backgroundImage', data)} contentFit="cover" style={StyleSheet.absoluteFill} />
      <ScrollView contentContainerStyle={styles.middle}>
        {icon && <VynStoreImage uri={icon} containerStyle={styles.icon} />}
        <VynText size="xl" fontStyle="bold" accessibilityRole="header">
          {title}
        </VynText>
        {subtitle && (
          <VynText size="m" fontStyle="bold">
            {subtitle}
          </VynText>
        )}
        <VynText size="s" color={THEME.text_body_main}>
          {displayText}
        </VynText>
      </ScrollView>
      {footer && <Footer>{footer}</Footer>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  middle: {
    flexGrow: 1,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
    // Leaves room for the back button.
    paddingTop: 72,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  icon: { width: SCREEN_WIDTH * 0.35, height: SCREEN_WIDTH * 0.35 },
});
