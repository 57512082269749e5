/*
 * Turns an array of groups into columns of `InfoNoteContainer`s, and passes the inner notes of a
 * note to it as children. Colours go down one level, from the group to its notes, while inner
 * notes keep their own.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DIMENSIONS } from '../theme/THEME';
import { InfoNoteContainer, type InfoNoteContainerProps } from './InfoNoteContainer';

type Note = Pick<InfoNoteContainerProps, 'header' | 'text' | 'style' | 'logoType'>;

interface TextListGroup {
  backgroundColor?: string;
  /**
   * Inner notes are plain `Note`s without a `child`, so nesting ends after one level.
   */
  comps: (Note & Pick<InfoNoteContainerProps, 'logoData'> & { child?: Note[] })[];
}

interface Props {
  data?: TextListGroup[];
  /** Additional style for each group of notes. */
  extraStyles?: StyleProp<ViewStyle>;
}

/** Shows notes in coloured groups. A note can contain further notes. */
export const TextList = memo(function TextList({ data = [], extraStyles }: Props) {
  // A note would cover the group's colour with its default yellow, so it receives that colour
  // unless its own style sets another: the group colour "red" and the style `{ padding: 4 }` give
  // a red note with a padding of 4. Inner notes need the width "100%", because their default is
  // the full container width, which doesn't fit beside the icon of the outer note. The keys are
  // positions, as notes have no id.
  return (
    <View style={styles.list}>
      {data.map(({ backgroundColor, comps }, group) => (
        <View key={`group ${group + 1}`} style={[styles.group, { backgroundColor }, extraStyles]}>
          {comps.map(({ child, style, ...note }, index) => (
            <InfoNoteContainer
              key={`note ${index + 1}`}
              {...note}
              style={backgroundColor ? { backgroundColor, ...style } : style}
            >
              {child?.map((inner, innerIndex) => (
                <InfoNoteContainer
                  key={`inner note ${innerIndex + 1}`}
                  {...inner}
                  style={{ containerWidth: '100%', ...inner.style }}
                />
              ))}
            </InfoNoteContainer>
          ))}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  list: { alignSelf: 'center' },
  group: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    marginVertical: DIMENSIONS.SPACING.m,
    paddingVertical: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
});
