import { openLink } from '../core/links/openLink';
import { THEME } from './theme/THEME';
import { VynText, type VynTextProps } from './VynText';

/** The point that ends a sentence isn't a part of it. */
const ADDRESS = /(https?:\/\/[^\s<>"]*[^\s<>".,;:!?)])/;

/** A text whose web addresses can be pressed. */
export const LinkedText = ({ children, ...text }: VynTextProps & { children: string }) => (
  <VynText {...text}>
    {children.split(ADDRESS).map((part, place) =>
      place % 2 === 0 ? (
        part
      ) : (
        <VynText
          // The text is one and the same as long as it stands here.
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
