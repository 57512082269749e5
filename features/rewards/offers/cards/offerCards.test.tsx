/*
 * Renders the offer card alone, with a mocked `navigate`, and checks what a press leaves in the
 * shared `CAMPAIGN_DATA` and how the card deals with missing data. The expected channels are
 * written out as text, so a change of `offerChannels` is noticed here.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { CAMPAIGN_DATA } from '../../../../shared/rewards/offers/CAMPAIGN_DATA';
import { offerOf } from '../../../../shared/rewards/offers/Offer';
import { MerchantOffers } from '../MerchantOffers';

/**
 * Has no title, so the label of the card's button is just "Shopz".
 */
const offer = offerOf({ offerId: 'o-1', merchantName: 'Shopz', expiryDate: '2025-03-05' });

test.each([
  ['offers', 'VISA,QUORVEL_OFFERS'],
  ['emi', 'QUORVEL_EMI_NO_COST_OFFERS,QUORVEL_EMI_TOP_OFFERS'],
  [undefined, 'VISA'],
] as const)(
  'pressing an offer in a list of the type "%s" opens this offer on the offers page, filtered by the types %s',
  (type, offerType) => {
    const navigate = jest.fn();
    render(<MerchantOffers data={offer} navigation={{ navigate }} type={type} />);
    expect(screen.getByText('Valid till Mar 05, 2025')).toBeTruthy();
    fireEvent.press(screen.getByRole('button', { name: 'Shopz' }));
    expect(CAMPAIGN_DATA).toMatchObject({ selectedMerchantId: 'o-1', offerType });
    expect(navigate).toHaveBeenCalledWith('MerchantOffers');
  },
);

test('an offer without a name is shown as "Offer"', () => {
  // The date can't be parsed, so the card must leave out "Valid till" instead of showing a broken
  // date.
  const props: ComponentProps<typeof MerchantOffers> = {
    data: offerOf({ expiryDate: 'soon', randomImageIndex: 99 }),
    navigation: { navigate: jest.fn() },
  };
  render(<MerchantOffers {...props} />);
  expect(screen.getByRole('button', { name: 'Offer' })).toBeTruthy();
  expect(screen.queryByText(/Valid till/)).toBeNull();
});
