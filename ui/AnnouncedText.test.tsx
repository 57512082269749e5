/*
 * Checks when texts reach the screen reader, running each test once per platform name. `said`
 * returns the texts announced since its previous call and forgets them, so each expectation covers
 * only the steps just before it.
 */
import { act, render, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { os } from '../platform/os';
import { phone } from '../sandbox/phone/phone';
import { AnnouncedText } from './AnnouncedText';
import { ListError } from './placeholders/ListError';
import { renderScreen } from './testing/renderScreen';
import { said } from './testing/said';

// Drops announcements left over from the previous test.
beforeEach(said);

describe.each(['android', 'ios'] as const)('announcements for screen readers on %s', (name) => {
  beforeEach(() => {
    os.name = name;
  });

  test('`AnnouncedText` announces each new text to screen readers once', () => {
    const { rerender } = render(<AnnouncedText>Payment pending</AnnouncedText>);
    // Only the colour changes here, so the effect, which depends on the text and its visibility,
    // doesn't run again.
    rerender(<AnnouncedText color="error">Payment pending</AnnouncedText>);
    expect(said()).toEqual(['Payment pending']);
    rerender(<AnnouncedText>Payment failed</AnnouncedText>);
    expect(said()).toEqual(['Payment failed']);
  });

  test('screen readers announce that a list couldn’t be loaded, but not that a list is empty', () => {
    const { rerender } = render(<ListError header="No purchases" description="" />);
    expect(said()).toEqual([]);
    rerender(<ListError hasFailed header="We couldn’t load your purchases" description="Nothing is lost." />);
    expect(said()).toEqual(['We couldn’t load your purchases', 'Nothing is lost.']);
  });

  test('when the customer returns to a page, `AnnouncedText` announces a text that has changed in the meantime', async () => {
    // The first render replaces this placeholder with the state setter, which lets the test change
    // the text from outside the page.
    let show = (_: string) => {};
    const { navigation } = renderScreen(
      () => {
        const [text, setText] = useState('Payment pending');
        show = setText;
        return <AnnouncedText>{text}</AnnouncedText>;
      },
      {},
      ['OrderHistory'],
    );
    await waitFor(() => expect(said()).toEqual(['Payment pending']));
    act(() => navigation.navigate('OrderHistory'));
    // The hidden page doesn't record this text as announced, so it still differs from "Payment
    // pending" on return and is spoken then.
    act(() => show('Payment failed'));
    expect(said()).toEqual([]);
    act(() => navigation.goBack());
    await waitFor(() => expect(said()).toEqual(['Payment failed']));
  });

  test('if a text changes several times while the app is in the background, `AnnouncedText` announces only the last text afterwards', async () => {
    const { rerender } = render(<AnnouncedText>Approve it in your UPI app</AnnouncedText>);
    // Discards the announcement of the first text, so that the next check can expect an empty
    // list.
    said();
    await act(() => phone.send('appState', 'background'));
    // In the background neither text is spoken or queued. Returning to the foreground runs the
    // effect once, with the text of the latest render.
    rerender(<AnnouncedText>Still waiting</AnnouncedText>);
    rerender(<AnnouncedText>Payment failed</AnnouncedText>);
    expect(said()).toEqual([]);
    await act(() => phone.send('appState', 'active'));
    expect(said()).toEqual(['Payment failed']);
  });
});
