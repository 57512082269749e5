import { StyleSheet } from 'react-native';
import { FormCard } from '../../../ui/forms/FormCard';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface InfoBlockProps {
  label: string;
  value: string;
  isLoading: boolean;
}

/** Shows a part of the address that the applicant can't edit. */
export const InfoBlock = ({ label, value, isLoading }: InfoBlockProps) => (
  <FormCard style={styles.card}>
    <VynText size="xs" textAlign="left" color={THEME.waitlist_blue}>
      {label}
    </VynText>
    {isLoading ? (
      <Skeleton style={styles.placeholder} />
    ) : (
      <VynText textAlign="left" style={styles.value}>
        {value || '–'}
      </VynText>
    )}
  </FormCard>
);

const styles = StyleSheet.create({
  card: { marginVertical: '2%', gap: DIMENSIONS.SPACING.s },
  placeholder: { width: '50%', height: 20 },
  value: { fontSize: 17 },
});
