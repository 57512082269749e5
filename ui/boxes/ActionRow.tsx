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
  /** One line, or what draws it. */
  text?: ReactNode;
  /** For a screen reader, where a row that loads has a drawn line. */
  label?: string;
  tone?: keyof typeof tones;
  isLoading?: boolean;
  /** One of several in a card, not a card of its own. True by default inside a `RowPanel`. */
  isInCard?: boolean;
  /** Without it the row only says something. */
  onPress?: () => void;
  /** In the place of the arrow. */
  end?: ReactNode;
}

const tones = {
  blue: { color: palette.blue, backgroundColor: palette.blueTint },
  green: { color: palette.green, backgroundColor: palette.greenTint },
  amber: { color: palette.amber, backgroundColor: palette.amberTint },
};

/** An offer, a reminder or another page: what it is, in a line or two, and the way there. */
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
      // The others are called by all that they show.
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
  // Begins where the texts do.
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
