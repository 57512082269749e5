/*
 * Renders a banner's bold title and, if a text is given, a smaller line below it. Both sit in a
 * fragment, so the parent's layout sets the gap between them.
 */
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface BannerTextsProps {
  title: string;
  text?: string;
}

export function BannerTexts({ title, text }: BannerTextsProps) {
  return (
    <>
      <VynText size="s" fontStyle="bold" textAlign="left">
        {title}
      </VynText>
      {text && (
        <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={{ lineHeight: 18 }}>
          {text}
        </VynText>
      )}
    </>
  );
}
