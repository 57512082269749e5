import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import type { SetValue } from '../../../ui/forms/FieldRecord';
import { ErrorLine, FormCard, fieldGround } from '../../../ui/forms/FormCard';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface GenderSelectorProps {
  /** "male"; empty until one is chosen. */
  gender?: string;
  setValue: SetValue<string>;
  isError?: boolean;
  errMsg?: string | null;
  labelColor?: string;
}

const genders = ['Male', 'Female', 'Other'];

export const GenderSelector = ({
  gender,
  setValue,
  isError,
  errMsg,
  labelColor = THEME.waitlist_blue,
}: GenderSelectorProps) => (
  <FormCard style={styles.card}>
    <VynText fontStyle="medium" textAlign="left" color={labelColor}>
      Gender
    </VynText>
    <View accessibilityRole="radiogroup" accessibilityLabel="Gender" style={styles.row}>
      {genders.map((title) => {
        const value = title.toLowerCase();
        const isChosen = value === gender;
        return (
          <Touchable
            key={title}
            role="radio"
            label={title}
            state={{ checked: isChosen }}
            disabled={isChosen}
            onPress={() => setValue(value, 'gender')}
            style={[styles.option, isChosen && styles.chosen]}
          >
            <VynText fontStyle="medium" color={isChosen ? 'white' : THEME.text_body_main}>
              {title}
            </VynText>
          </Touchable>
        );
      })}
    </View>
    {isError && <ErrorLine text={errMsg ?? ''} />}
  </FormCard>
);

const styles = StyleSheet.create({
  card: { gap: DIMENSIONS.SPACING.s, marginVertical: '2%' },
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  option: {
    ...fieldGround,
    flex: 1,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  chosen: { backgroundColor: THEME.waitlist_blue, borderColor: THEME.waitlist_blue },
});
