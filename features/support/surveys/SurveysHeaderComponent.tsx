/*
 * Shows the title of a poll or survey question, marked as a header for screen readers, and below
 * it a smaller subtitle unless that is missing or empty.
 */
import { StyleSheet, View } from 'react-native';
import { VynText } from '../../../ui/VynText';

export const SurveysHeaderComponent = ({ title, subTitle }: { title: string; subTitle?: string }) => (
  <View style={styles.texts}>
    <VynText size="r" fontStyle="semiBold" textAlign="left" accessibilityRole="header" style={styles.title}>
      {title}
    </VynText>
    {subTitle ? (
      <VynText size="xxs" color="inactive" textAlign="left">
        {subTitle}
      </VynText>
    ) : null}
  </View>
);

const styles = StyleSheet.create({ texts: { gap: 8 }, title: { lineHeight: 26 } });
