import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { Touchable } from '../../../ui/buttons/Touchable';
import { FormCard, fieldGround } from '../../../ui/forms/FormCard';
import { Icon } from '../../../ui/icons/Icon';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { InputInfoBlock } from './InputInfoBlock';
import type { Area } from './useAddressAutofill';

interface TouchableInfoBlockProps {
  label: string;
  area: Area;
  selectOption: (option: string) => void;
  showList: boolean;
  setShowList: (isOpen: boolean) => void;
  /** Called with the typed locality or street, if there is no list to choose from. */
  setValue: (text: string) => void;
  onSubmitEditing?: () => void;
}

/** Lets the applicant choose a locality or a street from a list, or type it if there is no list. */
export function TouchableInfoBlock({
  label,
  area: { options, selected, isLoading, fallBackOn },
  selectOption,
  showList,
  setShowList,
  setValue,
  onSubmitEditing,
}: TouchableInfoBlockProps) {
  if (fallBackOn && !isLoading)
    return (
      <InputInfoBlock
        label={label}
        value={selected}
        onChangeText={setValue}
        autoFocus
        returnKeyType="done"
        onSubmitEditing={onSubmitEditing}
        onBlur={selected.trim() ? onSubmitEditing : undefined}
      />
    );
  return (
    <View style={styles.block}>
      <FormCard style={styles.card}>
        <VynText size="xs" textAlign="left" color={THEME.waitlist_blue}>
          {label}
        </VynText>
        {isLoading ? (
          <Skeleton style={styles.placeholder} />
        ) : (
          <Touchable
            label={`${label}, ${selected || 'nothing chosen'}`}
            state={{ expanded: showList }}
            disabled={options.length === 0}
            onPress={() => setShowList(!showList)}
            style={styles.row}
          >
            <VynText textAlign="left" numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
              {showList ? '' : selected}
            </VynText>
            <Icon name="keyboard-arrow-down" size={20} color={THEME.text_gray} />
          </Touchable>
        )}
      </FormCard>
      <FloatingOptionList isOpen={showList && !isLoading} options={options} onChoose={selectOption} />
    </View>
  );
}

const ROW_HEIGHT = 48;
const ANIMATION_MS = 200;
/** Maximum number of visible rows. If there are more options, the list scrolls. */
const VISIBLE_ROWS = 3.5;

interface FloatingOptionListProps {
  isOpen: boolean;
  options: readonly string[];
  onChoose: (option: string) => void;
}

/**
 * Shows the options of a form field in a list below the field. The list takes up space in the layout, because Android
 * sends no touches to a list outside its parent.
 */
function FloatingOptionList({ isOpen, options, onChoose }: FloatingOptionListProps) {
  const opening = useRef(new Animated.Value(0)).current;
  const [isMounted, setIsMounted] = useState(isOpen);
  if (isOpen && !isMounted) setIsMounted(true);

  useEffect(() => {
    const motion = Animated.timing(opening, {
      toValue: isOpen ? 1 : 0,
      duration: ANIMATION_MS,
      useNativeDriver: displayInfo.nativeDriver,
    });
    motion.start(({ finished }) => finished && !isOpen && setIsMounted(false));
    return () => motion.stop();
  }, [isOpen, opening]);

  if (!isMounted) return null;
  return (
    <Animated.View
      accessibilityRole="radiogroup"
      pointerEvents={isOpen ? 'auto' : 'none'}
      style={[
        styles.list,
        { height: ROW_HEIGHT * Math.min(options.length, VISIBLE_ROWS) + 1, opacity: opening },
        { transform: [{ translateY: opening.interpolate({ inputRange: [0, 1], outputRange: [-12, 0] }) }] },
      ]}
    >
      <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled">
        {options.map((option, index) => (
          <Touchable
            key={option}
            role="radio"
            onPress={() => onChoose(option)}
            style={[styles.option, index < options.length - 1 && styles.line]}
          >
            <VynText size="m" textAlign="left" numberOfLines={1} adjustsFontSizeToFit>
              {option}
            </VynText>
          </Touchable>
        ))}
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%' },
  card: { marginVertical: '2%', gap: DIMENSIONS.SPACING.s },
  placeholder: { width: '100%', height: 50 },
  row: {
    ...fieldGround,
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderRadius: 10,
  },
  text: { flex: 1, fontSize: 17 },
  list: {
    marginTop: -8,
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH * 0.9,
    borderRadius: 5,
    backgroundColor: THEME.bg_grey_bottom,
    ...SHADOW.level_2,
  },
  option: { height: ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: DIMENSIONS.SPACING.r },
  line: { borderBottomWidth: 0.5, borderBottomColor: '#707070' },
});
