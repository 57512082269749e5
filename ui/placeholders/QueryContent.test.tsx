import { render, screen } from '@testing-library/react-native';
import { VynText } from '../VynText';
import { QueryContent } from './QueryContent';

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
  [undefined, false, 'loading'],
  [undefined, true, 'We couldn’t load your debits.'],
  [['June'], true, 'We couldn’t update your debits. You may be seeing old details.'],
  [[], false, 'none'],
])('`QueryContent` with the list %p and `hasFailed` %p shows "%s"', (list, hasFailed, text) => {
  debits(list, hasFailed);
  screen.getByText(text);
});
