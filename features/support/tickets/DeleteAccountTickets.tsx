/*
 * Shows the customer's open requests to close a card or account as ticket stubs. The tickets come
 * from the route's params and aren't fetched here, so the list is only as fresh as what the
 * previous page passed on. If there is no closure request among them, an error with a button to
 * the support page takes the place of the list.
 */
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { formatDate, localDay } from '../../../core/helpers/dates';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { isClosureRequest, isOpenClosureRequest, type Ticket } from '../../../shared/support/tickets/Ticket';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

export default function DeleteAccountTickets() {
  const navigation = useNavigation();
  const tickets = useParams('DeleteAccountTickets')?.ticketsData ?? [];
  // Also false for a missing or empty list, because `some` finds nothing in it. The value selects
  // both the view and the page name that is logged.
  const showTicket = tickets.some(isClosureRequest);

  useEffect(() => {
    const screen_name = showTicket ? 'Page_AccountDelete_Ticket' : 'Page_AcctDelete_Ticket_Failed';
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name });
  }, [showTicket]);

  return (
    <ScreenWithHeader navigation={navigation} title="Close Card/Account">
      {showTicket ? (
        <FlatList
          data={tickets.filter(isOpenClosureRequest)}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <TicketStub {...item} />}
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      ) : (
        <View style={styles.unknown}>
          <ListError hasFailed header="Couldn't fetch ticket details" description="">
            <VynButton
              text="View All Tickets"
              type={VynButtonTypes.ACTIVE}
              onPress={() => navigation.navigate('CustomerSupport')}
            />
          </ListError>
        </View>
      )}
    </ScreenWithHeader>
  );
}

/**
 * `h` has no leading zero and `A` gives capitals, which are then lowered: 15:07 becomes "3:07 pm".
 */
const formatAMPM = (date: Date): string => formatDate(date, 'h:mm A').toLowerCase();

/** Formats a date with its time: "3 Apr, 2024 | 12:05 am". Returns "" if the date is invalid. */
export function getDateAsTitle(created: string): string {
  const date = localDay(created);
  // An invalid `Date` has NaN as its time. Without this check, the title would start with "NaN".
  if (Number.isNaN(date.getTime())) return '';
  // `getDate` gives the day without a leading zero. In the example above, the parts are 3, "Apr,
  // 2024" and "12:05 am".
  return `${date.getDate()} ${formatDate(date, 'MMM, YYYY')} | ${formatAMPM(date)}`;
}

/**
 * One entry for each notch at the left edge of a stub. The values serve only as React keys.
 */
const NOTCHES = [0, 1, 2, 3];

/**
 * The stub has a fixed height, so its texts are limited: a long ticket number shrinks to fit its
 * narrow column, the subject is cut after two lines and the date after one.
 */
function TicketStub({ id, subject, created_at }: Ticket) {
  return (
    <View style={styles.stub}>
      <View style={styles.notches}>
        {NOTCHES.map((notch) => (
          <View key={notch} style={styles.notch} />
        ))}
      </View>
      <View style={styles.number}>
        <VynText size="xxxs" color="inactive">
          Ticket Number
        </VynText>
        <VynText fontStyle="bold" numberOfLines={1} adjustsFontSizeToFit>
          {`#${id}`}
        </VynText>
      </View>
      <View style={styles.divider} />
      <View style={styles.about}>
        <VynText size="xxs" fontStyle="semiBold" textAlign="left" numberOfLines={2}>
          {subject}
        </VynText>
        <VynText size="xxxs" color="inactive" textAlign="left" numberOfLines={1}>
          {`Created at: ${getDateAsTitle(created_at)}`}
        </VynText>
      </View>
    </View>
  );
}

/**
 * Diameter of the notches. Half of it is used twice: as the radius, which makes the squares round,
 * and as the shift to the left, which puts them across the edge of the stub. With 12, both are 6.
 * Filled with a background colour, the circles look like holes punched into the edge, and they
 * keep doing so if the value changes.
 */
const NOTCH = 12;
const styles = StyleSheet.create({
  list: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  unknown: { flex: 1, justifyContent: 'center' },
  stub: {
    height: 100,
    flexDirection: 'row',
    alignItems: 'center',
    ...PANEL_STYLE,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  notches: { height: '100%', justifyContent: 'space-evenly', marginLeft: -NOTCH / 2 },
  notch: {
    width: NOTCH,
    height: NOTCH,
    borderRadius: NOTCH / 2,
    backgroundColor: THEME.bg_primary_background,
  },
  number: { width: '30%', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  // The view must be wider than its border, because iPhones would draw a solid line instead of dashes otherwise.
  divider: {
    width: 2,
    height: '70%',
    marginRight: -1,
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: THEME.dark_grey,
  },
  about: { flex: 1, gap: DIMENSIONS.SPACING.s, paddingHorizontal: DIMENSIONS.SPACING.sm },
});
