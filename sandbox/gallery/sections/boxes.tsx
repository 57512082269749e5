/*
 * Shows the app's box components in the gallery, each in the variants that differ visibly. Where a
 * box holds text, a short note and `LONG_TEXT` are used side by side, so that both a single
 * sentence and wrapping text can be checked. Each specimen is a component without state, and
 * `Column` or `Row` arranges the variants.
 */
import { BorderedBox } from '../../../ui/boxes/BorderedBox';
import { Card } from '../../../ui/boxes/Card';
import { InfoContainer } from '../../../ui/boxes/InfoContainer';
import { InfoNoteContainer, LOGO_TYPES } from '../../../ui/boxes/InfoNoteContainer';
import { TextList } from '../../../ui/boxes/TextList';
import { UpiInfoContainer } from '../../../ui/boxes/UpiInfoContainer';
import { Icon } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Column, Row } from '../Row';
import type { Section } from '../Section';
import { LONG_TEXT } from './samples';

/**
 * Shared by several boxes, so that differences between them come from the box and not from the
 * text.
 */
const note = 'Your limit is back within two working days.';
/**
 * `Card` and `BorderedBox` get their padding from here. `Card` receives it spread into one style
 * object, `BorderedBox` as part of a style array.
 */
const padded = { padding: 16 };

/**
 * The order of the specimens is their order on the page, and each name is shown above its
 * component. Variants of one component share a specimen, from plain to customised: the third
 * `InfoNoteContainer` replaces the logo, background and border, and only the second `Card` has an
 * `onPress`, to compare a pressable card with a plain one. In `TextList`, the first group has a
 * background colour and nested `child` entries, while the second has neither.
 */
export const boxes: Section = {
  title: 'Boxes',
  specimens: [
    [
      'InfoContainer',
      () => (
        <Column>
          <InfoContainer>
            <VynText size="xxs" textAlign="left">
              {note}
            </VynText>
          </InfoContainer>
          <InfoContainer iconStyles={{ size: 18 }}>
            <VynText size="xxs" textAlign="left">
              {LONG_TEXT}
            </VynText>
          </InfoContainer>
        </Column>
      ),
    ],
    [
      'InfoNoteContainer',
      () => (
        <Column>
          <InfoNoteContainer text={note} />
          <InfoNoteContainer header="Please note" text={LONG_TEXT} textSize="xxxs" />
          <InfoNoteContainer
            header="With a logo and a colour of its own"
            text={note}
            logoType={LOGO_TYPES.logo}
            logoData={{ logo: () => <Icon name="security" color={THEME.state_success} /> }}
            style={{ backgroundColor: THEME.bg_tint_green, borderWidth: 1, borderColor: THEME.state_success }}
          />
        </Column>
      ),
    ],
    [
      'TextList',
      () => (
        <TextList
          data={[
            {
              backgroundColor: THEME.bg_white,
              comps: [
                { header: 'Keep these ready', text: note },
                {
                  header: 'One of them',
                  text: LONG_TEXT,
                  child: [{ text: 'Passport' }, { text: 'Voter ID' }],
                },
              ],
            },
            { comps: [{ text: 'A group without a colour' }] },
          ]}
        />
      ),
    ],
    [
      'UpiInfoContainer',
      () => (
        <Row>
          <UpiInfoContainer shadowDepth={8}>
            <VynText size="xxs" textAlign="left">
              {note}
            </VynText>
          </UpiInfoContainer>
        </Row>
      ),
    ],
    [
      'Card',
      () => (
        <Column>
          <Card
            width="85%"
            customStyles={{ ...padded, alignSelf: 'center', borderRadius: 20, ...THEME.shadow }}
          >
            <VynText>A card</VynText>
          </Card>
          <Card width="85%" customStyles={{ ...padded, alignSelf: 'center' }} onPress={() => {}}>
            <VynText>One that can be pressed</VynText>
          </Card>
        </Column>
      ),
    ],
    [
      'BorderedBox',
      () => (
        <Column>
          <BorderedBox style={[padded, { marginHorizontal: 24 }]}>
            <VynText>Outlined</VynText>
          </BorderedBox>
          <BorderedBox shadow borderRadius={12} style={[padded, { marginHorizontal: 24 }]}>
            <VynText>With a shadow</VynText>
          </BorderedBox>
        </Column>
      ),
    ],
  ],
};
