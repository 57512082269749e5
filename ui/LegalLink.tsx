import type { LegalDocument } from '../core/links/mitcObj';
import { openLegalLink } from '../core/links/openLegalLink';
import { VynText, type VynTextProps } from './VynText';

interface LegalLinkProps extends Pick<VynTextProps, 'size'> {
  document: LegalDocument;
  children: string;
}

/** Shows a link within a sentence. The link opens a legal document of the bank that issues the customer's card. */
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
