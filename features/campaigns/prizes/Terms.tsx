/*
 * Shows the terms of a campaign as a bullet list, followed by a sentence that links to the
 * detailed terms. Each of the two sources can be missing, and the section disappears only if both
 * are.
 */
import { StyleSheet, View } from 'react-native';
import { openLink } from '../../../core/links/openLink';
import { BulletList } from '../../../ui/BulletList';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface TermsProps {
  terms: readonly string[];
  termsUrl?: string;
}

export function Terms({ terms, termsUrl }: TermsProps) {
  // An empty list with a `termsUrl` still renders the heading and the link. Checking the list
  // alone would hide the link of a campaign that keeps its terms on a web page.
  if (terms.length === 0 && !termsUrl) return null;
  return (
    <View style={styles.terms}>
      <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
        Terms and Conditions
      </VynText>
      <BulletList texts={terms} />
      {termsUrl && (
        <VynText textAlign="left" style={styles.more}>
          {'For detailed terms and conditions please '}
          <VynText
            color="primary"
            underline
            accessibilityRole="link"
            onPress={() => openLink(termsUrl, 'Something went wrong!')}
          >
            click here
          </VynText>
        </VynText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  terms: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.sm },
  // Aligns the link with the texts of the list above, which are indented by a bullet point.
  more: { marginLeft: 6 + DIMENSIONS.SPACING.sm },
});
