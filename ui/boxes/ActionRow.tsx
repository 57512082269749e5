import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Icon, type IconName } from '../icons/Icon';
import { RoundIcon } from '../icons/RoundIcon';
import { Spinner } from '../Spinner';
import { palette } from '../theme/palette';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { InRowPanel } from './RowPanel';

interface ActionRowProps {
  icon: IconName;
  title: string;
  /** Text below the title, or another element. */
  text?: ReactNode;
  /** Accessibility label. Needed for rows that show a placeholder instead of the text while they load. */
  label?: string;
  tone?: keyof typeof tones;
  isLoading?: boolean;
  /** True if the row is part of a card. By default, a row is a card itself, except inside a `RowPanel`. */
  isInCard?: boolean;
  /** Called when the customer taps the row. Without this function, the row isn't a button. */
  onPress?: () => void;
  /** Element at the end of the row, instead of the arrow. */
  end?: ReactNode;
}

const tones = {
  blue: { color: palette.blue, backgroundColor: palette.blueTint },
  green: { color: palette.green, backgroundColor: palette.greenTint },
  amber: { color: palette.amber, backgroundColor: palette.amberTint },
};

/** Shows a row with an icon, a title and a text, for example an offer, a reminder or a link to another page. */
export function ActionRow(props: ActionRowProps) {
  const isInPanel = use(InRowPanel);
  const { icon, title, text, tone = 'blue', isLoading, isInCard = isInPanel, onPress, end } = props;
  const { label = [title, typeof text === 'string' && text].filter(Boolean).join(', ') } = props;
  const { color, backgroundColor } = tones[tone];
  return (
    <Touchable
      onPress={onPress}
      disabled={isLoading || !onPress}
      role={onPress ? 'button' : 'none'}
      // Rows that can be loading need a label, because `Touchable` requires one for busy controls. Screen readers read
      // the texts of all other rows.
      {...(isLoading === undefined ? { label: props.label } : { label, state: { busy: isLoading } })}
      style={[styles.row, isInPanel && styles.inPanel, !isInCard && styles.card]}
    >
      {isInPanel && <View style={styles.line} />}
      <RoundIcon name={icon} color={color} backgroundColor={backgroundColor} />
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left">
          {title}
        </VynText>
        {typeof text === 'string' ? (
          <VynText size="xxs" color={THEME.text_gray} textAlign="left" style={styles.text}>
            {text}
          </VynText>
        ) : (
          text && <View style={styles.drawn}>{text}</View>
        )}
      </View>
      {isLoading ? (
        <Spinner color={color} />
      ) : (
        (end ?? (onPress && <Icon name="chevron-right" size={20} color={THEME.text_gray} />))
      )}
    </Touchable>
  );
}

const ICON = 40;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.sm,
  },
  inPanel: { paddingVertical: DIMENSIONS.SPACING.r },
  // The divider above the row starts at the left edge of the texts, not of the icon.
  line: {
    position: 'absolute',
    top: 0,
    left: DIMENSIONS.SPACING.r + ICON + DIMENSIONS.SPACING.sm,
    right: 0,
    height: 1,
    backgroundColor: THEME.divider_grey,
  },
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    paddingVertical: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  text: { lineHeight: 17 },
  drawn: { minHeight: 17, alignItems: 'flex-start' },
});
