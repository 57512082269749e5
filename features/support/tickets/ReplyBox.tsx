/*
 * Renders a conversation message as a card that toggles between its first line and its full text,
 * with an optional reply button and a drawer that explains why replying is no longer possible. The
 * message comes in through props, while two local states hold what is expanded and whether the
 * drawer is open. The parent decides which card gets the button and what a reply does. This
 * component only redirects the press to the drawer when the ticket is closed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, PANEL_STYLE } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RoundBoxText } from './RoundBoxText';
import type { ConversationEntry } from './ticketRequests';

/** Estimated number of characters that fit in one line. Longer messages can be expanded. */
const CHARACTERS_PER_LINE = 36;

interface ReplyBoxProps {
  element: ConversationEntry;
  /** True for the first message of the conversation, which is expanded from the start. */
  isZeroIndex: boolean;
  /** True if the reply button is below this message. */
  showBtn?: boolean;
  /** True if the ticket was closed after the page had opened. The reply button is disabled then. */
  disableBtn?: boolean;
  /**
   * Runs when the reply button is pressed, but not while `disableBtn` is true, because the press
   * then opens the explanation instead.
   */
  onPress: () => void;
}

/** Shows one message of the conversation between the customer and the support. */
export function ReplyBox({ element, isZeroIndex, showBtn = false, disableBtn, onPress }: ReplyBoxProps) {
  const { text, created_at, isAgent } = element;
  // `isZeroIndex` only sets the initial state. If the prop changes later, the card keeps whatever
  // the customer has chosen.
  const [isExpanded, setIsExpanded] = useState(isZeroIndex);
  // The button stays pressable on a closed ticket, since a press is what sets this state and opens
  // the drawer with the reason.
  const [isExplained, setIsExplained] = useState(false);
  // A message carries no author name, so one that isn't from an agent is shown under the name of
  // the signed-in customer. The initials tolerate an empty name: "asha" with an empty last name
  // gives "A".
  const { firstName, lastName } = GLOBAL_DATA;
  const [firstLine] = text.split('\n');
  // The first test catches line breaks: "Hello\nBye" has the first line "Hello", which differs
  // from the text. The second catches a single long line, such as 40 characters against the limit
  // of 36. An empty text passes neither, so it gets no "Read More...".
  const hasMore = firstLine !== text || text.length > CHARACTERS_PER_LINE;

  return (
    <View style={styles.card}>
      <Touchable
        state={{ expanded: isExpanded }}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.message}
      >
        <View style={styles.author}>
          <RoundBoxText
            text={isAgent ? 'QV' : `${firstName.slice(0, 1)}${lastName.slice(0, 1)}`.toUpperCase()}
          />
          <View style={styles.fill}>
            <VynText fontStyle="semiBold" textAlign="left" numberOfLines={1}>
              {isAgent ? 'Quorvel Support' : `${firstName} ${lastName}`}
            </VynText>
            <VynText size="xxxs" color="inactive" textAlign="left">
              {getFormattedDate({ date: created_at, format: 'DD MMMM YYYY, hh:mm A' })}
            </VynText>
          </View>
        </View>
        <VynText
          color="inactive"
          textAlign="left"
          numberOfLines={isExpanded ? undefined : 1}
          style={styles.text}
        >
          {isExpanded ? text : firstLine}
        </VynText>
        {!isExpanded && hasMore && (
          <VynText size="xxs" fontStyle="semiBold" color="primary" textAlign="left">
            Read More...
          </VynText>
        )}
      </Touchable>
      {showBtn && (
        <VynButton
          text="Reply to this conversation"
          type={disableBtn ? VynButtonTypes.SECONDARY_ACTIVE : VynButtonTypes.ACTIVE}
          width="100%"
          onPress={disableBtn ? () => setIsExplained(true) : onPress}
        />
      )}
      <Drawer
        isVisible={isExplained}
        closeModal={() => setIsExplained(false)}
        label="This conversation is closed"
      >
        <DrawerMarker />
        <View style={styles.explanation}>
          <VynText style={styles.text}>
            This conversation is now closed, and you can no longer reply. If your issue remains unresolved,
            please raise a new ticket via our support section.
          </VynText>
          <VynButton
            text="Okay"
            type={VynButtonTypes.ACTIVE}
            width={VynButtonWidthSize.LARGE}
            onPress={() => setIsExplained(false)}
          />
        </View>
      </Drawer>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: 20,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  message: { gap: DIMENSIONS.SPACING.sm },
  author: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  fill: { flex: 1 },
  text: { lineHeight: 21 },
  explanation: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.l },
});
