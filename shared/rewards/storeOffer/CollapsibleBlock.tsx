import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Block } from './Block';

interface CollapsibleBlockProps {
  title: string;
  /** At first. */
  isOpen?: boolean;
  children: ReactNode;
}

/** A block that opens and closes under its title. */
export function CollapsibleBlock({ title, isOpen: isOpenAtFirst = false, children }: CollapsibleBlockProps) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  return (
    <Block>
      <Touchable state={{ expanded: isOpen }} onPress={() => setIsOpen(!isOpen)} style={styles.header}>
        <VynText size="s" fontStyle="bold" textAlign="left" style={styles.title}>
          {title}
        </VynText>
        <Icon name={isOpen ? 'keyboard-arrow-up' : 'keyboard-arrow-down'} size={22} />
      </Touchable>
      {isOpen && <View style={styles.content}>{children}</View>}
    </Block>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  title: { flex: 1 },
  content: { gap: DIMENSIONS.SPACING.s },
});
