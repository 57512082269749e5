import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { consent } from './TncModal';

interface ConsentLineProps {
  color?: string;
  onReadMore: () => void;
}

/** Short consent text above the button that accepts an offer, with a link to the full text. */
export const ConsentLine = ({ color = THEME.text_body_main, onReadMore }: ConsentLineProps) => (
  <VynText size="xxxs" textAlign="left" color={color}>
    {`${consent} `}
    <VynText
      size="xxxs"
      fontStyle="bold"
      underline
      color={color}
      accessibilityRole="link"
      onPress={onReadMore}
    >
      Read More
    </VynText>
  </VynText>
);
