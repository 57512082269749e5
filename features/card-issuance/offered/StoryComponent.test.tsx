import { fireEvent, render, screen } from '@testing-library/react-native';
import { StoryComponent } from './StoryComponent';

test.each([
  ['to its end and back by two', 3, ['Next', 'Next', 'Next', 'Next', 'Back'], 'two'],
  ['no further than its first page', 3, ['Next', 'Back', 'Back'], 'one'],
  ['nowhere without pages', 0, ['Next'], 'one'],
])('the buttons of a story lead %s', (_, length, taps, text) => {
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
