import { openLink } from '../core/links/openLink';
import { THEME } from './theme/THEME';
import { VynText, type VynTextProps } from './VynText';

/** Matches a URL without the punctuation after it, such as the full stop of the sentence. */
const ADDRESS = /(https?:\/\/[^\s<>"]*[^\s<>".,;:!?)])/;

export const LinkedText = ({ children, ...text }: VynTextProps & { children: string }) => (
  <VynText {...text}>
    {children.split(ADDRESS).map((part, place) =>
      place % 2 === 0 ? (
        part
      ) : (
        <VynText
          // The index can be part of the React key, because the text doesn't change while the component is mounted.
          key={`${place} ${part}`}
          {...text}
          color={THEME.waitlist_blue}
          accessibilityRole="link"
          onPress={() => openLink(part)}
        >
          {part}
        </VynText>
      ),
    )}
  </VynText>
);
