/*
 * Tests what screen readers announce, and in which order, when pages open, change or are covered.
 * Each test renders a page with `renderScreen`, lets the real timer in `speech.ts` run out, and
 * compares the log that `said` returns. Reading that log also empties it, so each expectation
 * covers only what was announced since the previous read.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { TextInput as PlatformTextInput } from 'react-native';
import { useNavigation } from '../core/navigation/useNavigation';
import { os } from '../platform/os';
import { AnnouncedText } from './AnnouncedText';
import { VynButton } from './buttons/VynButton';
import { CommonHeader } from './headers/CommonHeader';
import { HeaderComponent } from './headers/HeaderComponent';
import { PageCover } from './PageCover';
import { Screen } from './Screen';
import { ScreenWithHeader } from './ScreenWithHeader';
import { renderScreen } from './testing/renderScreen';
import { said } from './testing/said';

/**
 * The text stands before the header on purpose: the title must be announced first even though it
 * is rendered second.
 */
const RentPage = () => (
  <Screen navigation={useNavigation()}>
    <AnnouncedText>Payment failed</AnnouncedText>
    <CommonHeader text="Pay rent" />
  </Screen>
);

const LoanAmount = ({ onDone }: { onDone: () => void }) => (
  <ScreenWithHeader navigation={useNavigation()} title="Loan">
    <HeaderComponent text="Select amount" isPageTitle />
    <VynButton text="Continue" onPress={onDone} />
  </ScreenWithHeader>
);
const LoanTenure = () => (
  <ScreenWithHeader navigation={useNavigation()} title="Loan">
    <HeaderComponent text="Select tenure" isPageTitle />
  </ScreenWithHeader>
);
/**
 * Swaps one step component for another without navigating, so the second title belongs to a newly
 * mounted header on the same page.
 */
function Loan() {
  const [hasAmount, setHasAmount] = useState(false);
  return hasAmount ? <LoanTenure /> : <LoanAmount onDone={() => setHasAmount(true)} />;
}

/**
 * Waits 700 ms, longer than the 600 ms for which `speech.ts` holds announcements back. An empty
 * log after this wait means silence, not a pending announcement.
 */
const afterMoving = () => act(() => new Promise((resolve) => setTimeout(resolve, 700)));

// Empties the log, so that no test sees announcements of the one before.
beforeEach(said);

test.each(['android', 'ios'] as const)(
  'on %s, screen readers announce the title of a page first',
  async (name) => {
    os.name = name;
    const { navigation } = renderScreen(RentPage, {}, ['OrderHistory']);
    // Both entries must arrive in the same poll: `said` empties the log even if the comparison
    // fails, so an entry read on its own would be lost to the next poll.
    await waitFor(() => expect(said()).toEqual(['Pay rent', 'Payment failed']));
    // When the customer returns to the page, nothing is announced again.
    act(() => navigation.navigate('OrderHistory'));
    act(() => navigation.goBack());
    await afterMoving();
    expect(said()).toEqual([]);
  },
);

test('if a text changes during the page’s opening animation, screen readers announce the new text instead of the old one', async () => {
  renderScreen(() => {
    const [isOpen, setIsOpen] = useState(false);
    // The effect changes the text right after the first render, while the first text is still
    // waiting for the title.
    useEffect(() => setIsOpen(true), []);
    return (
      <ScreenWithHeader navigation={useNavigation()} title="Checkout">
        <AnnouncedText>{isOpen ? 'Pay ₹ 500' : 'Processing your request'}</AnnouncedText>
      </ScreenWithHeader>
    );
  });
  await waitFor(() => expect(said()).toEqual(['Checkout', 'Pay ₹ 500']));
});

test('screen readers don’t announce the title of a page that is hidden behind the checkout', async () => {
  // Replaced by the component's state setter on its first render, so that the test can change the
  // page from outside.
  let show = (_: { isPaying: boolean; title?: string }) => {};
  renderScreen(() => {
    const [{ isPaying, title }, change] = useState<Parameters<typeof show>[0]>({ isPaying: true });
    show = change;
    const navigation = useNavigation();
    return (
      <>
        <Screen navigation={navigation}>{title && <CommonHeader text={title} />}</Screen>
        {isPaying && (
          <PageCover>
            <ScreenWithHeader navigation={navigation} title="Checkout" />
          </PageCover>
        )}
      </>
    );
  });
  await waitFor(() => expect(said()).toEqual(['Checkout']));
  // The header mounts behind the cover, so its title has to stay silent for the whole wait.
  act(() => show({ isPaying: true, title: 'Gift card' }));
  await afterMoving();
  expect(said()).toEqual([]);
  // Without the cover, the title is announced after all: it was held back, not dropped.
  act(() => show({ isPaying: false, title: 'Gift card' }));
  await waitFor(() => expect(said()).toEqual(['Gift card']));
});

test('on a page with several steps, screen readers announce the title of each step, not the title of the page', async () => {
  renderScreen(Loan);
  // The page title "Loan" must be absent, because the header with `isPageTitle` takes its place.
  await waitFor(() => expect(said()).toEqual(['Select amount']));
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await waitFor(() => expect(said()).toEqual(['Select tenure']));
});

test('while the customer types in a text field, the title of the page doesn’t take the screen reader’s focus', async () => {
  const field = jest.spyOn(PlatformTextInput.State, 'currentlyFocusedInput');
  renderScreen(RentPage);
  // Set after rendering but before the 600 ms are over, so a field seems to have the focus at the
  // moment the title is due. The other text is still announced.
  field.mockReturnValue(screen.root as never);
  await afterMoving();
  expect(said()).toEqual(['Payment failed']);
  field.mockRestore();
});
