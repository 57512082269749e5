/*
 * Provides four page headers in two layouts. `HeaderTop` puts a picture beside a title and lines
 * of text, and `HeaderSmall` reuses it without those lines. `TitleHeader` and `TitleHeaderAlt`
 * instead centre a title with an arrow laid over its left end, and share the styles that align the
 * two. Each title goes through `PageTitle`, so a surrounding `TitledPage` can move the screen
 * reader's focus to it.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { MIN_TOUCH_SIZE } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { BackArrow } from './BackArrow';
import { PageTitle } from './PageTitle';

interface PictureHeaderProps {
  title: string;
  children?: ReactNode;
}

interface HeaderTopProps extends PictureHeaderProps {
  /**
   * The lines must differ from each other, because each line is also its React key.
   */
  subtitle: readonly string[];
}

interface TitleHeaderProps {
  title: string;
  subtitle?: string;
  width?: DimensionValue;
  /**
   * The default 'black' is compared literally: the arrow then takes the theme's text colour, while
   * the title gets 'black' itself. Another value colours both alike.
   */
  color?: string;
  fontFamily?: string;
  navigation: { goBack(): void };
}

function HeaderTop({ title, subtitle, children }: HeaderTopProps) {
  return (
    <View style={styles.pictureHeader}>
      <View style={styles.picture}>{children}</View>
      <View style={styles.texts}>
        <PageTitle fontStyle="bold" textAlign="left" style={styles.pictureTitle}>
          {title}
        </PageTitle>
        {subtitle.map((line) => (
          <VynText key={line} size="xs" textAlign="left" color={THEME.text_body_main} style={styles.line}>
            {line}
          </VynText>
        ))}
      </View>
    </View>
  );
}

/**
 * The empty list comes after the spread, so it wins even if a caller passes a `subtitle` at
 * runtime.
 */
function HeaderSmall(props: PictureHeaderProps) {
  return <HeaderTop {...props} subtitle={[]} />;
}

function TitleHeader({
  title,
  subtitle,
  width = '85%',
  color = 'black',
  fontFamily = 'Manrope-Bold',
  navigation,
}: TitleHeaderProps) {
  return (
    <View style={[styles.titleHeader, { width }]}>
      <BackArrow
        onPress={() => navigation.goBack()}
        icon="arrow-back"
        color={color === 'black' ? THEME.text_black : color}
        style={styles.arrow}
      />
      <PageTitle color={color} style={[styles.title, { fontFamily }]}>
        {title}
      </PageTitle>
      {subtitle ? (
        <VynText size="xs" color={THEME.text_body_main} style={styles.subtitle}>
          {subtitle}
        </VynText>
      ) : null}
    </View>
  );
}

/** Shows a title beside a back arrow. The arrow has no press handler, so the page must handle taps itself. */
function TitleHeaderAlt({ title, subtitle }: Pick<TitleHeaderProps, 'title' | 'subtitle'>) {
  // The inline font size of 20 overrides the 22 of `styles.title`, but the line height stays, so
  // the arrow remains level with the title.
  return (
    <View style={[styles.titleHeader, { width: '85%' }]}>
      <View style={[styles.arrow, styles.drawing]}>
        <Icon name="arrow-back" size={28} />
      </View>
      <PageTitle style={[styles.title, { fontSize: 20 }]}>{title}</PageTitle>
      {subtitle ? (
        <VynText fontStyle="bold" color={THEME.text_blue} style={styles.largeSubtitle}>
          {subtitle}
        </VynText>
      ) : null}
    </View>
  );
}

export const HeaderSet = { HeaderTop, HeaderSmall, TitleHeader, TitleHeaderAlt };

/**
 * Sets both the title's line height and the arrow's offset. With a touch size of 48, for example,
 * the arrow's top would be (36 - 48) / 2 = -6, which puts its middle at 18, halfway down the
 * title's first line.
 */
const TITLE_LINE = 36;

const styles = StyleSheet.create({
  pictureHeader: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    width: '74%',
    marginLeft: 3,
  },
  picture: { flex: 2, alignItems: 'center' },
  texts: { flex: 6 },
  pictureTitle: { fontSize: 19 },
  line: { lineHeight: 20 },
  titleHeader: { alignSelf: 'center', alignItems: 'center' },
  arrow: {
    position: 'absolute',
    top: (TITLE_LINE - MIN_TOUCH_SIZE) / 2,
    left: 0,
    zIndex: 1,
    height: MIN_TOUCH_SIZE,
  },
  drawing: { justifyContent: 'center' },
  // The padding keeps a long title centred and away from the arrow.
  title: { width: '100%', paddingHorizontal: MIN_TOUCH_SIZE, fontSize: 22, lineHeight: TITLE_LINE },
  subtitle: { width: '80%' },
  largeSubtitle: { width: '100%', fontSize: 22 },
});
