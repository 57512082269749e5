import { StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { InputField } from '../../../../ui/forms/InputField';
import { Image } from '../../../../ui/Image';
import { Spinner } from '../../../../ui/Spinner';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface CaptchaFieldProps {
  /** Captcha image in Base64. */
  picture: string | null;
  isPictureLoading: boolean;
  value: string;
  onChange: (text: string) => void;
  isWrong: boolean;
  disabled: boolean;
  onNewPicture: () => void;
}

export const CaptchaField = (props: CaptchaFieldProps) => (
  <View style={styles.field}>
    <View style={styles.row}>
      <View style={styles.picture}>
        {props.isPictureLoading && <Spinner color={THEME.waitlist_blue} />}
        {!props.isPictureLoading && props.picture && (
          <Image
            source={{ uri: `data:image/png;base64,${props.picture}` }}
            accessibilityLabel="Captcha"
            contentFit="contain"
            cachePolicy="none"
            style={StyleSheet.absoluteFill}
          />
        )}
        {!props.isPictureLoading && !props.picture && (
          <VynText size="xxs" color={THEME.text_gray}>
            We couldn’t load the captcha
          </VynText>
        )}
      </View>
      <UnderlineButton
        text="Get a new captcha"
        disabled={props.isPictureLoading || props.disabled}
        onPress={props.onNewPicture}
      />
    </View>
    <InputField
      label="Enter the captcha"
      value={props.value}
      setValue={(text) => props.onChange(text)}
      autoCapitalize="none"
      disabled={props.disabled}
      isError={props.isWrong}
      errMsg="The captcha doesn’t match. Please try again."
    />
  </View>
);

const styles = StyleSheet.create({
  field: { gap: DIMENSIONS.SPACING.s },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  picture: {
    width: 160,
    // The captcha image shrinks on small phones, so that the link beside the image isn't cut off.
    flexShrink: 1,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    overflow: 'hidden',
  },
});
