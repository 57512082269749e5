/*
 * Tests the carousel and its card factory through rendered cards: what a press reports to the
 * parent, which date a plan shows, and what happens with an unknown card type.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CardFactory, type CardType } from './CardFactory';
import { VynCarousel } from './VynCarousel';

// The screen must be focused, because the countdown of a deal pauses otherwise.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The rest of the navigation module stays real.
  useIsFocused: () => true,
}));

test('pressing a deal in the carousel calls `pressAction` with the deal and its position', () => {
  const open = jest.fn();
  // The first deal ends in 90,061,500 ms, which is one day (86,400,000 ms) plus about an hour, so
  // its countdown reads "1 day". The second has no expiry.
  const deals = [
    { merchantName: 'First', isActive: true, expiry: Date.now() + 90_061_500 },
    { merchantName: 'Second', offerUuid: 'td-2' },
  ];
  render(<VynCarousel cardType="TICKING_DEAL_CARD" data={deals} pressAction={open} />);
  screen.getByText('1 day');
  screen.getByText('Limited Period');
  fireEvent.press(screen.getByText('Activate Now'));
  // `slot` counts from 1, so the second deal, at index 1, reports 2.
  expect(open).toHaveBeenCalledWith({ ...deals[1], slot: 2 });
});

test.each([
  ['ACTIVATED', /^Valid till Mar 07,2025$/],
  ['UPCOMING', /^Starts on Mar 01,2025$/],
  ['ON_HOLD', null],
])(
  'the carousel shows the start date or the end date of a membership plan (status %s, text %p)',
  (status, validity) => {
    // Times without an offset are read as local time, so the expected day is the same in every
    // time zone.
    const enrollmentStatus = { status, startTimestamp: '2025-03-01T10:00', endTimestamp: '2025-03-07T10:00' };
    render(<CardFactory cardType="VOREDOV_ACTIVATED_PLANS" index={0} data={{ enrollmentStatus }} />);
    if (validity) screen.getByText(validity);
    else expect(screen.queryByText(/till|Starts/)).toBeNull();
  },
);

test('`CardFactory` renders nothing if the `cardType` of a carousel card is unknown', () => {
  render(<CardFactory cardType={'toString' as CardType} index={0} data={null} />);
  expect(screen.toJSON()).toBeNull();
});
