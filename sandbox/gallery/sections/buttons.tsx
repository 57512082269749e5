/*
 * Builds the gallery section that shows the button components in their different looks. Each
 * specimen pairs a caption with a function that returns JSX, so nothing is drawn until that
 * function is rendered. The functions take no props and keep no state, and the buttons get no
 * press handler, so every look is fixed by the props written here. VynButton varies by type and
 * width, while Button is varied by separate props for colours, border, icons and loading.
 */
import { View } from 'react-native';
import { Button, LoadingIndicatorPositions } from '../../../ui/buttons/Button';
import { floatingBtnHeight } from '../../../ui/buttons/FloatingButton';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { tinted, VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';
import { Column, Row } from '../Row';
import type { Section } from '../Section';
import { LONG_NAME } from './samples';

/**
 * Short names for the types that the specimens repeat. The tinted look isn't among them because it
 * comes as a ready set of props, which is spread into the button.
 */
const { ACTIVE, INACTIVE, LOADING, SECONDARY_ACTIVE } = VynButtonTypes;

/**
 * A loading Button gets loadingText in place of text, and the second of the two moves the
 * indicator to the right for comparison. LONG_NAME at MEDIUM width shows what a label does when it
 * may not fit. The floating button sits in a box whose height is floatingBtnHeight, so the tinted
 * background keeps its size even if the button itself takes up no room in the layout.
 */
export const buttons: Section = {
  title: 'Buttons',
  specimens: [
    [
      'VynButton, by type',
      () => (
        <Column>
          <VynButton text="Pay now" type={ACTIVE} />
          <VynButton text="Not possible yet" type={INACTIVE} />
          <VynButton text="Pay now" type={LOADING} />
          <VynButton text="The other answer" {...tinted} />
        </Column>
      ),
    ],
    [
      'Widths',
      () => (
        <Column>
          <Row>
            <VynButton text="Cancel" type={SECONDARY_ACTIVE} width={VynButtonWidthSize.SMALL} />
            <VynButton text="Confirm" type={ACTIVE} width={VynButtonWidthSize.SMALL} />
          </Row>
          <VynButton text="Medium" type={ACTIVE} width={VynButtonWidthSize.MEDIUM} />
          <Row>
            <VynButton text="Auto" type={ACTIVE} width={VynButtonWidthSize.AUTO} />
            <VynButton text="As wide as it says" type={ACTIVE} width={VynButtonWidthSize.AUTO} />
          </Row>
          <VynButton text={LONG_NAME} type={ACTIVE} width={VynButtonWidthSize.MEDIUM} />
        </Column>
      ),
    ],
    [
      'Button',
      () => (
        <Column>
          <Button text="Plain" />
          <Button text="Disabled" disabled />
          <Button loading loadingText="Sending" />
          <Button loading loadingText="Sending" loadingIndicatorPosition={LoadingIndicatorPositions.RIGHT} />
          <Button text="With icons" prepend={<Icon name="lock" size={18} color={THEME.text_white} />} />
          <Button
            text="Outlined"
            color={THEME.bg_white}
            textColor={THEME.text_blue}
            borderWidth={1}
            borderColor={THEME.text_blue}
            append={<Icon name="arrow-forward" size={18} color={THEME.text_blue} />}
          />
        </Column>
      ),
    ],
    [
      'UnderlineButton',
      () => (
        <Row>
          <UnderlineButton text="Know more" />
          <UnderlineButton text="Bold" fontStyle="bold" fontSize="m" />
          <UnderlineButton text="Black" color="black" />
        </Row>
      ),
    ],
    [
      'Floating',
      () => (
        <View style={{ height: floatingBtnHeight, backgroundColor: THEME.bg_blue_tint }}>
          <VynButton text="Continue" type={ACTIVE} width={VynButtonWidthSize.LARGE} isFloating />
        </View>
      ),
    ],
  ],
};
