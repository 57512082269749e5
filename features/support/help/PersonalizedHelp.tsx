/*
 * Card for one help topic suggested to the customer: a header with logo and tag, an optional
 * pressable box with details and an amount, a text, an optional warning and action buttons. The
 * box and the buttons share `follow`, which opens either the chat or another target. Empty strings
 * in the data mean that the tag, the warning or the amount is left out.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { redirectTo } from '../../../shared/links/redirectTo';
import { callBot } from '../../../shared/support/callBot';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { Button } from '../../../ui/buttons/Button';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DashedLine } from '../../../ui/DashedLine';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { HelpLogo } from './HelpLogo';
import type { HelpAction, HelpPrediction } from './predictions';

/** Value of `action.id` for secondary buttons, which are gray. */
const SECONDARY = '2';

interface PersonalizedHelpProps {
  predictionData: HelpPrediction;
  /**
   * Chosen by the parent, since a single card is wider than cards that stand side by side in a
   * strip.
   */
  width: number;
}

export function PersonalizedHelp({ predictionData, width }: PersonalizedHelpProps) {
  const { header, entity, sub_text, warning, actionable_text } = predictionData;
  const navigation = useNavigation();

  // Accepts both the entity and a button action. Only the two redirection fields are required; the
  // message for the chat is null if it isn't given.
  const follow = ({
    redirection_type: redirectionType,
    redirection_value: redirectionValue,
    botLaunchMessage = null,
  }: Pick<HelpAction, 'redirection_type' | 'redirection_value'> & Partial<HelpAction>) => {
    // Chat targets need `callBot`, which also receives the launch message. All other types go to
    // `redirectTo`, which gets no message.
    if (redirectionType === 'BOT')
      callBot(navigation, { calledFrom: 'help', redirectionType, redirectionValue, botLaunchMessage });
    else redirectTo(navigation, redirectionType, redirectionValue);
  };

  // The amount arrives as formatted text, so currency signs and commas are removed before
  // `MoneyComp` gets it: "₹1,299" becomes "1299". The buttons appear in the reverse order of the
  // data, so the last action comes first. `reverse` changes an array in place, hence the copy;
  // without it the order in `predictionData` would flip on each render.
  return (
    <View style={[styles.card, { width }]}>
      <View style={styles.row}>
        <HelpLogo url={header.logo} size={40} />
        <VynText fontStyle="bold" textAlign="left" numberOfLines={2} style={styles.fill}>
          {header.title}
        </VynText>
        {header.tag !== '' && (
          <VynText size="xxs" fontStyle="semiBold" color="primary" numberOfLines={1} style={styles.tag}>
            {header.tag}
          </VynText>
        )}
      </View>
      <DashedLine />
      {entity && (
        <Touchable onPress={() => follow(entity)} style={[styles.row, styles.entity]}>
          <HelpLogo url={entity.logo} size={32} />
          <View style={styles.fill}>
            <VynText size="xxs" fontStyle="semiBold" textAlign="left" numberOfLines={2}>
              {entity.title}
            </VynText>
            <VynText size="xxxs" color="inactive" textAlign="left" numberOfLines={2}>
              {entity.sub_title}
            </VynText>
          </View>
          {entity.value !== '' && <MoneyComp amount={entity.value.replace(/[₹,]/g, '')} size="xs" />}
        </Touchable>
      )}
      <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
        {sub_text}
      </VynText>
      {warning !== '' && (
        <InfoNoteContainer
          text={warning}
          style={{ backgroundColor: THEME.bg_yellow_details, containerWidth: '100%' }}
        />
      )}
      <View style={styles.buttons}>
        {[...actionable_text].reverse().map((action) => (
          <View key={`${action.id} ${action.button_text}`} style={styles.button}>
            <Button
              text={action.button_text}
              width="100%"
              height={40}
              font="bold"
              shadow={false}
              color={action.id === SECONDARY ? THEME.bg_button_gray : THEME.bg_button}
              onPress={() => follow(action)}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * A button starts at 40% of the width and grows, so two fit in a row and a third one gets a row of
 * its own at full width. `marginTop: 'auto'` pushes the buttons to the bottom if the card is
 * taller than its content. `minWidth: 0` lets long titles shrink instead of pushing the tag or the
 * amount out of the row.
 */
const styles = StyleSheet.create({
  card: { gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r, ...PANEL_STYLE },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  fill: { flex: 1, minWidth: 0 },
  tag: {
    maxWidth: '40%',
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_blue_tint,
    overflow: 'hidden',
  },
  entity: {
    padding: DIMENSIONS.SPACING.s,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: DIMENSIONS.SPACING.s, marginTop: 'auto' },
  button: { flexGrow: 1, flexBasis: '40%' },
});
