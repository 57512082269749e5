/*
 * Splits the header in two: an outer component that renders along with its parent, and an inner
 * one that ignores later props. Since the inner one keeps the function from its first render,
 * `onBackPress` goes through `useStableCallback` before it is passed on.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ARROW_TOP, BackArrow } from '../headers/BackArrow';
import { PageTitle } from '../headers/PageTitle';
import { SCREEN_WIDTH, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { useStableCallback } from './useStableCallback';

interface FormHeaderProps {
  onBackPress: () => void;
  /**
   * Fixed by the first render like the texts, so a picture that is passed later doesn't appear.
   */
  logo: ReactNode;
  header: string;
  subHeader?: string;
  /**
   * True if omitted. Changing it later neither shows nor hides the arrow.
   */
  showBack?: boolean;
}

/**
 * Shows the header of a form with a picture beside the title. The texts of the first render stay, even if the props
 * change.
 */
export function FormHeader({ onBackPress, ...rest }: FormHeaderProps) {
  return <Head {...rest} onBackPress={useStableCallback(onBackPress)} />;
}

/**
 * The comparison at the end returns true for any props, so React skips the renders that come from
 * the parent. State and context inside the header still update. To show other texts, give
 * `FormHeader` a different `key`, which mounts it again.
 */
const Head = memo(
  function Head({ onBackPress, logo, header, subHeader, showBack = true }: FormHeaderProps) {
    return (
      <View style={styles.page}>
        <View style={styles.column}>
          {showBack && (
            <BackArrow onPress={onBackPress} icon="arrow-back" color={THEME.text_black} style={styles.back} />
          )}
          <View style={styles.row}>
            <View style={styles.quarter}>
              <View style={styles.logo}>{logo}</View>
            </View>
            <View style={styles.texts}>
              <PageTitle fontStyle="bold" size="r" textAlign="left">
                {header}
              </PageTitle>
              {subHeader ? (
                <VynText size="s" textAlign="left" numberOfLines={2} color={THEME.text_body_main}>
                  {subHeader}
                </VynText>
              ) : null}
            </View>
          </View>
        </View>
      </View>
    );
  },
  () => true,
);

/**
 * The percentages build on each other. On a screen 400 points wide, the column has 340 points, the
 * quarter 85 and the square logo 68.
 */
const styles = StyleSheet.create({
  page: { width: SCREEN_WIDTH, alignItems: 'center', paddingTop: ARROW_TOP },
  column: { width: '85%', gap: THEME.SPACING.s },
  back: { alignSelf: 'flex-start' },
  row: { flexDirection: 'row' },
  quarter: { width: '25%', justifyContent: 'center' },
  logo: { width: '80%', aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  texts: { width: '75%', justifyContent: 'center' },
});
