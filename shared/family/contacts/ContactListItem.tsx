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

/** Height of a row in the contact list. The list uses the height to calculate row positions. */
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
    // Limits the row to the width of its parent, which can be narrower than `CONTAINER_WIDTH`.
    maxWidth: '100%',
    height: CONTACT_ROW,
    gap: DIMENSIONS.SPACING.sm,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
