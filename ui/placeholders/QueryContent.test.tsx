/*
 * Checks what `QueryContent` displays for each combination of data and failure that a list page
 * can have.
 */
import { render, screen } from '@testing-library/react-native';
import { VynText } from '../VynText';
import { QueryContent } from './QueryContent';

/**
 * An undefined list produces only false and undefined as children, which counts as not loaded. An
 * empty list produces the text "none", so it counts as loaded and replaces the placeholder.
 */
const debits = (list: string[] | undefined, hasFailed: boolean) =>
  render(
    <QueryContent
      what="your debits"
      hasFailed={hasFailed}
      onRetry={() => {}}
      placeholder={<VynText>loading</VynText>}
    >
      {list?.length === 0 && <VynText>none</VynText>}
      {list?.map((text) => (
        <VynText key={text}>{text}</VynText>
      ))}
    </QueryContent>,
  );

test.each([
  ['the placeholder while the list is loading', undefined, false, 'loading'],
  ['an error if the list couldn’t be loaded', undefined, true, 'We couldn’t load your debits.'],
  [
    'a warning above an old list if the list couldn’t be updated',
    ['June'],
    true,
    'We couldn’t update your debits. You may be seeing old details.',
  ],
  ['an empty list', [], false, 'none'],
])('`QueryContent` shows %s', (_, list, hasFailed, text) => {
  debits(list, hasFailed);
  // `getByText` throws if the text is missing, so no `expect` is needed.
  screen.getByText(text);
});
