/*
 * Renders a merchant's gift cards, scrolls from the first to the second and checks that the texts,
 * the sharing picture and the "Buy Now" button follow the visible card. The steps build on each
 * other: everything after the scroll expects the second card to be in view.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { viewCapture } from '../../../platform/viewCapture';
import { phone, requests, signInAs } from '../../../sandbox/testing';
import { QuorvelShare } from '../../../shared/sharing/QuorvelShare';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { GiftCardContainer } from './GiftCardContainer';

/**
 * The second gift card has a price and tags of unexpected types and must still be shown. The third
 * has no item number, so it is left out and the strip has two pages.
 */
const gifts = [
  { itemNo: '101', name: 'Sahyadri Books', minPrice: 100, tags: ['Best Seller'], iconUrl: null },
  { itemNo: 'gone', name: 'Books / Films', minPrice: 'free', tags: 'none' },
  { name: 'Nobody can buy this one' },
];

test('the buttons below a store’s gift cards apply to the gift card that is visible', async () => {
  await signInAs('asha');
  renderScreen(() => <GiftCardContainer storeGiftCards={gifts} />, undefined, ['VynStoreProduct']);
  fireEvent.press(await screen.findByRole('button', { name: 'How To Redeem' }));
  screen.getByText('Open the store\n\nChoose something\n\nEnter the code when you pay');

  // A test has no real layout, so the events supply the sizes. An offset of one screen width in a
  // strip of two screen widths is the second page.
  const strip = screen.getByRole('button', { name: /^Sahyadri Books/ });
  fireEvent(strip, 'contentSizeChange', 2 * SCREEN_WIDTH, 200);
  fireEvent.scroll(strip, {
    nativeEvent: {
      contentOffset: { x: SCREEN_WIDTH, y: 0 },
      contentSize: { width: 2 * SCREEN_WIDTH, height: 200 },
      layoutMeasurement: { width: SCREEN_WIDTH, height: 200 },
    },
  });
  await waitFor(() => expect(screen.queryByText('How To Redeem')).toBeNull());
  // The texts of a card are requested when it comes into view, once for each card, and nothing is
  // requested for the card without a number.
  expect(requests('storeItem').map(({ query }) => query.itemNo)).toEqual(['101', 'gone']);

  const capture = jest.spyOn(viewCapture, 'capture').mockResolvedValue('file:///tile.png');
  const product = new QuorvelShare().setProductType('VOUCHER');
  // The slash and the spaces in the name can't stay in the file name: 'Books / Films' becomes
  // 'Quorvel_Books_Films'.
  await product.setProductDetails({ itemNo: 'gone', name: 'Books / Films' });
  await act(() => product.share());
  expect(capture).toHaveBeenCalledWith(expect.anything(), 'Quorvel_Books_Films');
  expect(phone.shared).toMatchObject([{ url: 'file:///tile.png' }]);

  fireEvent.press(screen.getByRole('button', { name: 'Buy Now' }));
  await screen.findByText('VynStoreProduct');
  // The reported item number shows that the button bought the visible card and not the first one,
  // '101'.
  expect(phone.reports).toContainEqual(
    expect.objectContaining({
      name: 'Action',
      params: expect.objectContaining({ action: 'onEmiStoreGiftBuyNowClicked', itemNo: 'gone' }),
    }),
  );
});
