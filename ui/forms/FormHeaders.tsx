/*
 * Gathers page headers in one object, from which a page picks one, such as `FormHeaders.NewTitle`.
 * Two of them are taken over from `HeaderSet`, and the other two are built here from props alone,
 * without state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackArrow } from '../headers/BackArrow';
import { HeaderSet } from '../headers/HeaderSet';
import { PageTitle } from '../headers/PageTitle';
import { THEME } from '../theme/THEME';
import { VynText } from '../VynText';

interface HeaderImageCenterProps {
  title: string;
  /**
   * Each string becomes a text of its own. The string is also its React key, so the lines must
   * differ from each other.
   */
  subtitle: readonly string[];
  /**
   * Appears above the title, for example a picture.
   */
  children?: ReactNode;
}

function HeaderImageCenter({ title, subtitle, children }: HeaderImageCenterProps) {
  return (
    <View style={styles.centred}>
      {children}
      <PageTitle fontStyle="bold" size="l">
        {title}
      </PageTitle>
      {subtitle.map((line) => (
        <VynText key={line} color={THEME.text_body_main}>
          {line}
        </VynText>
      ))}
    </View>
  );
}

interface NewTitleProps {
  title: string;
  subtitle?: string;
  /**
   * Any object with a `goBack` method fits here.
   */
  navigation: { goBack(): void };
  colorArrow?: string;
  /**
   * Applies to the title and the subtitle. The arrow has its own color, `colorArrow`.
   */
  color?: string;
  /**
   * Applies only to the title.
   */
  fontFamily?: string;
}

function NewTitle({
  title,
  subtitle,
  navigation,
  colorArrow = THEME.text_black,
  color = THEME.text_black,
  fontFamily = THEME.text_font_family_bold,
}: NewTitleProps) {
  // The arrow's handler calls `goBack` as a method of `navigation` and doesn't pass the press
  // event on.
  return (
    <View style={styles.title}>
      <BackArrow onPress={() => navigation.goBack()} icon="arrow-back" color={colorArrow} />
      <View style={styles.texts}>
        <PageTitle size="l" textAlign="left" color={color} style={{ fontFamily }}>
          {title}
        </PageTitle>
        {subtitle ? (
          <VynText textAlign="left" color={color}>
            {subtitle}
          </VynText>
        ) : null}
      </View>
    </View>
  );
}

/** Headers for the pages of a card application. */
export const FormHeaders = {
  HeaderTop: HeaderSet.HeaderTop,
  HeaderSmall: HeaderSet.HeaderSmall,
  HeaderImageCenter,
  NewTitle,
};

/**
 * `flex: 1` gives the texts the width that the arrow leaves free, so a long title wraps within the
 * row.
 */
const styles = StyleSheet.create({
  centred: { alignSelf: 'center', alignItems: 'center', width: '85%', gap: THEME.SPACING.s },
  // Places the back arrow beside the first line of the title, even if the title has several lines.
  title: { flexDirection: 'row', alignItems: 'flex-start', alignSelf: 'center', width: '85%' },
  texts: { flex: 1, gap: THEME.SPACING.xs, paddingTop: THEME.SPACING.s },
});
