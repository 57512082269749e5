/*
 * Renders the guide, taps its two buttons in a given order and checks the text of the page it ends
 * on.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StoryComponent } from './StoryComponent';

// With length 3, the fourth "Next" is disabled at page 3. "Back" then opens page 3 - 2 = 1, which
// shows "two".
test.each([
  [
    'open each page up to the closing page, and skip a page on the way back',
    3,
    ['Next', 'Next', 'Next', 'Next', 'Back'],
    'two',
  ],
  ['do nothing on the first page if the customer goes back', 3, ['Next', 'Back', 'Back'], 'one'],
  ['do nothing if the story has no pages', 0, ['Next'], 'one'],
])('the "Next" and "Back" buttons of the guide for new cards %s', (_, length, taps, text) => {
  render(
    <StoryComponent
      storyImageData={Array(length).fill(0)}
      storyTextData={['one', 'two', 'three']}
      width={300}
    />,
  );
  for (const name of taps) fireEvent.press(screen.getByRole('button', { name }));
  expect(screen.getByText(text)).toBeTruthy();
});
