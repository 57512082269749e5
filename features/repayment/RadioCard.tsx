/*
 * Draws one option of a choice as a card that can be pressed, with an optional icon and subtitle
 * and a radio mark at the end. The card keeps no state: the parent passes isChosen and changes it
 * in onPress, so it must also make sure that only one card of a group is chosen.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../ui/buttons/Touchable';
import { RadioMark } from '../../ui/forms/RadioMark';
import type { IconName } from '../../ui/icons/Icon';
import { RoundIcon } from '../../ui/icons/RoundIcon';
import { DIMENSIONS, SHADOW, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

interface RadioCardProps {
  title: string;
  subTitle?: string;
  icon?: IconName;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The role and the checked state tell screen readers what the border and the mark show to the eye.
 */
export const RadioCard = ({ title, subTitle, icon, isChosen, onPress }: RadioCardProps) => (
  <Touchable
    role="radio"
    state={{ checked: isChosen }}
    onPress={onPress}
    style={[styles.card, isChosen && styles.chosen]}
  >
    {icon && <RoundIcon name={icon} />}
    <View style={styles.texts}>
      <VynText fontStyle="bold" textAlign="left">
        {title}
      </VynText>
      {subTitle ? (
        <VynText size="xxs" color={THEME.text_gray} textAlign="left" style={styles.subTitle}>
          {subTitle}
        </VynText>
      ) : null}
    </View>
    <RadioMark isChosen={isChosen} />
  </Touchable>
);

/**
 * The border is 2 wide in both states and only changes its colour, so choosing a card doesn't
 * shift its content.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    minHeight: 60,
    padding: DIMENSIONS.SPACING.sm,
    borderWidth: 2,
    borderColor: THEME.bg_white,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  chosen: { borderColor: THEME.bg_button },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  subTitle: { lineHeight: 17 },
});
