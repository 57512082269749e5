/*
 * Shows a row of equally wide segments with a highlight behind the selected one. A press selects
 * the segment at once, slides the highlight and reports the segment to the parent when the slide
 * ends. A parent can also move the selection through the ref. The selection is stored here, so
 * `initial` only matters on mount.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';
import { toast } from '../../platform/toast';
import { Touchable } from '../buttons/Touchable';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText, type VynTextProps } from '../VynText';

/**
 * `id` serves as the position of the highlight, so the ids must run from 0 in the order of the
 * list.
 */
interface Segment {
  /** Index of the segment in `typeData`. */
  id: number;
  name: string;
  enabled: boolean;
}

export interface TypeSelectorHandle {
  /** Selects a segment without calling `onIndexChange`. */
  setSelected(position: number): void;
}

interface TypeSelectorProps<Type extends Segment> {
  typeData?: readonly Type[];
  /** Called with the selected segment when the animation of the highlight has ended. */
  onIndexChange?: (segment: Type) => void;
  textStyle?: VynTextProps;
  /** Index of the segment that is selected when the component mounts. */
  initial?: number;
  ref?: Ref<TypeSelectorHandle>;
}

const WIDTH = DIMENSIONS.CONTAINER_WIDTH;

/** Shows a segmented control, whose highlight slides to the selected segment. */
export function TypeSelector<Type extends Segment>({
  typeData = [],
  onIndexChange,
  textStyle,
  initial = 0,
  ref,
}: TypeSelectorProps<Type>) {
  // The default value only replaces undefined. This check also covers null and objects, so that
  // the hooks below can run before the component returns null.
  const segments = Array.isArray(typeData) ? typeData : [];
  // `Math.max` prevents a division by zero for an empty list.
  const segmentWidth = WIDTH / Math.max(1, segments.length);
  const [selected, setSelected] = useState(initial);
  const offset = useRef(new Animated.Value(initial * segmentWidth)).current;
  // The segment pressed last. It decides which animation callback may still call `onIndexChange`.
  const latestPress = useRef<Type | null>(null);

  // Prevents a call of `onIndexChange` after the component has unmounted.
  useEffect(
    () => () => {
      latestPress.current = null;
    },
    [],
  );

  // The text colour changes immediately, while the highlight needs 250 ms. With three segments,
  // position 2 moves it to two thirds of `WIDTH`.
  const slideTo = (position: number, onEnd?: () => void) => {
    setSelected(position);
    Animated.timing(offset, {
      toValue: position * segmentWidth,
      duration: 250,
      useNativeDriver: displayInfo.nativeDriver,
    }).start(onEnd);
  };
  // Without a dependency list, the handle is renewed after each render, so `slideTo` uses the
  // current `segmentWidth`.
  useImperativeHandle(ref, () => ({ setSelected: (position) => slideTo(position) }));

  const press = (segment: Type) => {
    if (!segment.enabled) {
      toast.show(`Currently, ${segment.name} is not available`, 'long');
      return;
    }
    // Must be set before `slideTo`: the new animation stops a running one, whose callback then
    // runs early. That callback finds another segment here and does nothing.
    latestPress.current = segment;
    slideTo(segment.id, () => latestPress.current === segment && onIndexChange?.(segment));
  };

  if (!Array.isArray(typeData)) return null;
  return (
    <View style={styles.strip} accessibilityRole="tablist">
      <View style={styles.outline} />
      <Animated.View
        style={[styles.highlight, { width: segmentWidth, transform: [{ translateX: offset }] }]}
      />
      {segments.map((segment) => (
        <Touchable
          key={segment.id}
          role="tab"
          label={segment.name}
          state={{ selected: selected === segment.id }}
          onPress={() => press(segment)}
          hitSlop={{ top: 5, bottom: 5 }}
          style={[styles.segment, { width: segmentWidth }]}
        >
          <VynText fontStyle="medium" color={selected === segment.id ? 'black' : 'inactive'} {...textStyle}>
            {segment.name}
          </VynText>
        </Touchable>
      ))}
    </View>
  );
}

const radius = DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_0_5;
/**
 * `highlight` appends two hex digits for the opacity, so `waitlist_blue` must be a six-digit hex
 * colour.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignSelf: 'center', width: WIDTH, height: 35 },
  outline: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderColor: THEME.bg_less_prone,
    borderRadius: radius,
  },
  highlight: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    borderWidth: 1.5,
    borderColor: THEME.waitlist_blue,
    borderRadius: radius,
    backgroundColor: `${THEME.waitlist_blue}3A`,
  },
  segment: { alignItems: 'center', justifyContent: 'center' },
});
