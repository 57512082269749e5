import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ContactListItemProps {
  leftElement: ReactElement;
  rightElement: ReactElement;
  title: string;
  description: string;
  onPress: () => void;
}

/** Of every row, so that the list knows where each lies. */
export const CONTACT_ROW = 72;

export const ContactListItem = ({
  leftElement,
  rightElement,
  title,
  description,
  onPress,
}: ContactListItemProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    {leftElement}
    <View style={styles.texts}>
      <VynText size="s" fontStyle="semiBold" textAlign="left" numberOfLines={1}>
        {title}
      </VynText>
      <VynText size="xxs" color={THEME.text_gray} textAlign="left" numberOfLines={1}>
        {description}
      </VynText>
    </View>
    {rightElement}
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    // In a box of its own it keeps to that one's edges.
    maxWidth: '100%',
    height: CONTACT_ROW,
    gap: DIMENSIONS.SPACING.sm,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
