/*
 * Draws a pressable card with a picture box, a title, a line below it and a chevron. The props
 * choose the variant: a numeric subText becomes an amount of money, and a due date takes the place
 * of the icon. The same values are joined into the label for screen readers, so that it says what
 * the card shows. While an action is loading, a spinner replaces the chevron and the card can't be
 * pressed.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { analytics } from '../../../platform/analytics';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Spinner } from '../../../ui/Spinner';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface EmiInfoCardProps {
  text: string;
  /** Text below the title. Numbers are formatted as amounts. */
  subText: number | string;
  /** Due date of the bill, which is shown instead of the icon. */
  dueDate?: string;
  /**
   * Required even along with a due date, because it is drawn whenever there is no day to show.
   */
  icon: IconName;
  /**
   * Called after the press has been logged.
   */
  handler: () => void;
  /**
   * Disables the card and marks it as busy, so that another press can't start the action again
   * while it is under way.
   */
  isLoading?: boolean;
  /**
   * Set by the caller, because it depends on how many cards share the row.
   */
  width: number;
}

export function EmiInfoCard({ text, subText, dueDate, icon, handler, isLoading, width }: EmiInfoCardProps) {
  const press = () => {
    analytics.event('Action_EMIDBConvertBalEmi');
    handler();
  };
  // An empty text means that there is no date. Both the label and ImageContainer test for it.
  const day = dueDate ? getFormattedDate({ date: dueDate, format: 'DD MMM' }) : '';
  // Used for the label only, since MoneyComp formats the visible amount by itself. A bill due on 5
  // March is read as "Due on 05 Mar, Convert Bill to EMI" followed by the amount; without a date,
  // the filter drops the first part together with its comma.
  const worth = typeof subText === 'number' ? getMoney(subText) : subText;
  return (
    <Touchable
      label={[day && `Due on ${day}`, text, worth].filter(Boolean).join(', ')}
      onPress={press}
      disabled={isLoading}
      state={{ busy: isLoading }}
      style={[styles.card, { width }]}
    >
      <ImageContainer day={day} icon={icon} />
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left" numberOfLines={2}>
          {text}
        </VynText>
        {typeof subText === 'number' ? (
          <MoneyComp amount={subText} size="xxs" textColor={THEME.text_status_good} />
        ) : (
          <VynText size="xxs" fontStyle="bold" color={THEME.text_status_good} textAlign="left">
            {subText}
          </VynText>
        )}
      </View>
      {isLoading ? (
        <Spinner color={THEME.waitlist_blue} />
      ) : (
        <View style={styles.chevron}>
          <Icon name="chevron-right" size={16} color={THEME.waitlist_blue} />
        </View>
      )}
    </Touchable>
  );
}

/** Shows the due date, such as "Due on 05 Mar", or an icon if there is none. */
const ImageContainer = ({ day, icon }: { day: string; icon: IconName }) => (
  <View style={styles.image}>
    {day ? (
      <>
        <VynText size="xxxs" color={THEME.text_body_main}>
          Due on
        </VynText>
        <VynText size="xxs" fontStyle="bold">
          {day}
        </VynText>
      </>
    ) : (
      <Icon name={icon} color={THEME.waitlist_blue} />
    )}
  </View>
);

/**
 * PANEL_STYLE is spread last, so its values win over those above it. The texts take the space that
 * is left, which pushes the chevron or the spinner to the right edge. A radius of 12 on a box of
 * 24 makes the chevron's background a circle.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.sm,
    ...PANEL_STYLE,
  },
  image: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_light_blue,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xs },
  chevron: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: THEME.bg_light_blue,
  },
});
