import type { LegalDocument } from '../core/links/mitcObj';
import { openLegalLink } from '../core/links/openLegalLink';
import { VynText, type VynTextProps } from './VynText';

interface LegalLinkProps extends Pick<VynTextProps, 'size'> {
  document: LegalDocument;
  children: string;
}

/** Within a sentence: opens the document that holds for the customer's bank. */
export const LegalLink = ({ document, size, children }: LegalLinkProps) => (
  <VynText
    size={size}
    underline
    color="primary"
    accessibilityRole="link"
    onPress={() => openLegalLink(document)}
  >
    {children}
  </VynText>
);
