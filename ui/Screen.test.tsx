/*
 * Checks what `Screen` and `ScreenWithHeader` show while loading, after an error and with a
 * footer, and where the back key, the back arrow and the retry button lead. The pages run in a
 * real navigator from `renderScreen`, so a test recognises the page that opened by its text, such
 * as "home" for the previous page. `pressBack` returns whether something in the app handled the
 * back key.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useNavigation } from '../core/navigation/useNavigation';
import { showSessionExpired } from '../core/session/sessionExpiry';
import { shell } from '../platform/shell';
import { BasicFullScreenLoader } from './BasicFullScreenLoader';
import { Touchable } from './buttons/Touchable';
import type { ScreenErrorViewProps } from './errorPages/ScreenErrorView';
import { Screen, type ScreenProps } from './Screen';
import { ScreenWithHeader } from './ScreenWithHeader';
import { TextInput } from './TextInput';
import { renderScreen } from './testing/renderScreen';
import { VynText } from './VynText';

/**
 * `props` come last so that a test can replace the footer. `useNavigation` is a hook, so it's
 * called inside the rendered component.
 */
const openScreen = (props: Omit<ScreenProps, 'navigation'>) =>
  renderScreen(() => (
    <Screen navigation={useNavigation()} footer={<VynText>main action</VynText>} {...props}>
      <VynText>content</VynText>
    </Screen>
  ));

const errorConfig: ScreenErrorViewProps = { errorTitle: 'Oh no!', retryBtnText: 'Try again' };

describe('Screen', () => {
  test.each([
    ['the content', {}, 'content, main action'],
    ['the error view', { isError: true }, 'Oh no!'],
    ['the loader, also after an error', { isError: true, isLoading: true }, 'Loading'],
  ])('depending on its props, `Screen` shows %s', (_, flags, expected) => {
    openScreen({ errorConfig, ...flags });
    // Collects the visible texts in a fixed order, so that one comparison also fails if something
    // is shown that should be hidden.
    const shown = ['content', 'main action', 'Oh no!'].filter((text) => screen.queryByText(text));
    if (screen.queryByLabelText('Loading')) shown.push('Loading');
    expect(shown.join(', ')).toBe(expected);
  });

  test('`Screen` hides its error view while the session expired dialog is open', () => {
    openScreen({ errorConfig, isError: true });
    act(showSessionExpired);
    expect(screen.queryByText('Oh no!')).toBeNull();
  });

  test('text fields keep the typed text if a footer is added to their `Screen`', () => {
    // The text is in the state of `Form`, below `Screen`, so a remount of the content would empty
    // the field.
    function Form() {
      const [text, setText] = useState('');
      return <TextInput accessibilityLabel="Name" value={text} onChangeText={setText} />;
    }
    function Page() {
      const [isReady, setIsReady] = useState(false);
      // Until the button is pressed, `footer` is false and not undefined. `Screen` therefore wraps
      // the content in `AboveKeyboard` from the start, and the content keeps its place in the tree
      // when the footer appears.
      return (
        <Screen navigation={useNavigation()} footer={isReady && <VynText>main action</VynText>}>
          <Form />
          <Touchable label="Get ready" onPress={() => setIsReady(true)} />
        </Screen>
      );
    }
    renderScreen(Page);
    fireEvent.changeText(screen.getByLabelText('Name'), 'Asha');
    fireEvent.press(screen.getByRole('button', { name: 'Get ready' }));
    expect(screen.getByText('main action')).toBeTruthy();
    expect(screen.getByDisplayValue('Asha')).toBeTruthy();
  });

  test('the back key calls `onBackPress` of a `Screen` only while the page is focused', () => {
    const onBackPress = jest.fn(() => true);
    const { navigation, pressBack } = openScreen({ onBackPress });
    expect(pressBack()).toBe(true);
    act(() => navigation.navigate('FirstScreen'));
    // The page is still mounted below `FirstScreen`, but must not react. The count below stays at
    // 1, from the first key press.
    expect(pressBack()).toBe(false);
    expect(onBackPress).toHaveBeenCalledTimes(1);
  });

  test('a loading `Screen` with `onLoadingBack` has a back button', () => {
    const onLoadingBack = jest.fn();
    openScreen({ isLoading: true, onLoadingBack });
    fireEvent.press(screen.getByRole('button', { name: 'Back' }));
    expect(onLoadingBack).toHaveBeenCalledTimes(1);
  });

  test('if `onBackPress` of a `Screen` returns undefined, the navigator handles the back key', () => {
    // Only a handler that returns true stops the key from reaching the navigator.
    const { pressBack } = openScreen({ onBackPress: () => undefined });
    expect(pressBack()).toBe(false);
  });

  test.each([
    ['the previous page', 'pop', 'home'],
    ['the named route', 'FirstScreen', 'first'],
  ] as const)('the back key on the error view of a `Screen` opens %s', (_, onErrorBackScreen, expected) => {
    const onBackPress = jest.fn();
    // `isLoading` is also true, so the loader covers the error view. The back key must leave the
    // error all the same, because `isError` alone selects the handler.
    const { pressBack } = openScreen({ isError: true, isLoading: true, onErrorBackScreen, onBackPress });
    expect(pressBack()).toBe(true);
    expect(screen.getByText(expected)).toBeTruthy();
    expect(onBackPress).not.toHaveBeenCalled();
  });

  test.each([
    ['retries', {}, 1, 'Oh no!'],
    [
      'opens the given route instead of retrying',
      { redirectTo: 'FirstScreen', redirectMethod: 'navigate' },
      0,
      'first',
    ],
    ['opens the previous page if there is no `onRetryPress`', { onRetryPress: undefined }, 0, 'home'],
  ] as const)('the button on the error view of a `Screen` %s', (_, config, retries, expected) => {
    const onRetryPress = jest.fn();
    // `config` comes last, so the third case overwrites the mock with undefined and the button has
    // nothing to retry.
    openScreen({ isError: true, errorConfig: { ...errorConfig, onRetryPress, ...config } });
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    expect(onRetryPress).toHaveBeenCalledTimes(retries);
    expect(screen.getByText(expected)).toBeTruthy();
  });
});

test.each([
  ['the last rows', {}, true],
  // The content has no padding here, because `Footer` itself adds the height of the system's navigation bar.
  ['the buttons of the footer', { footer: <VynText>main action</VynText> }, false],
])('`ScreenWithHeader` keeps %s above the keyboard and the system’s navigation bar', (_, props, isPadded) => {
  // The spy still calls the real function, and records the listener that the page registers.
  const onKeyboard = jest.spyOn(shell, 'onKeyboard');
  renderScreen(() => (
    <ScreenWithHeader navigation={useNavigation()} title="Rent" {...props}>
      <VynText>content</VynText>
    </ScreenWithHeader>
  ));
  // Plays the part of the platform: calls the latest listener with a keyboard height of 260, which
  // must become the bottom padding.
  act(() => onKeyboard.mock.lastCall?.[0](260));
  expect(screen.getByTestId('aboveKeyboard')).toHaveStyle({ paddingBottom: 260 });
  expect(screen.UNSAFE_getByType(SafeAreaView).props.edges.includes('bottom')).toBe(isPadded);
});

test('the back key doesn’t close a full-screen loader', () => {
  // True means that the loader has consumed the key, so the navigator doesn't close the page.
  const { pressBack } = renderScreen(() => <BasicFullScreenLoader showText />);
  expect(pressBack()).toBe(true);
  expect(screen.getByText('Processing Your Application')).toBeTruthy();
});

test('a loading `ScreenWithHeader` shows only the loader and the back button', () => {
  renderScreen(() => (
    <ScreenWithHeader
      navigation={useNavigation()}
      title="Rent"
      isLoading
      footer={<VynText>main action</VynText>}
    >
      <VynText>content</VynText>
    </ScreenWithHeader>
  ));
  // This is also a check, because `getByLabelText` throws if there is no loader.
  screen.getByLabelText('Loading');
  expect(screen.queryByText(/content|main action/)).toBeNull();
  // Neither `onArrowPress` nor `onBackPress` is set, so the arrow falls back to
  // `navigation.goBack`, and the page with its title disappears.
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(screen.queryByText('Rent')).toBeNull();
});
