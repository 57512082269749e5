/*
 * Shows the app's text components in their sizes, faces and colours, and how they deal with long
 * text. The sizes come from `fontSizeObj` itself, so a new size appears here without a change, but
 * faces and colours are listed by hand and must be extended here.
 */
import { textStyles } from '../../../ui/offered/textStyles';
import { Text } from '../../../ui/Text';
import { type FontSize, type FontStyle, fontSizeObj, HeaderText, VynText } from '../../../ui/VynText';
import { Column } from '../Row';
import type { Section } from '../Section';
import { LONG_TEXT } from './samples';

/**
 * The type rejects an unknown face, but doesn't notice if one is left out.
 */
const faces: FontStyle[] = ['normal', 'medium', 'semiBold', 'bold'];
/**
 * These are plain strings to TypeScript, so a misspelt colour still compiles. Each name is also a
 * React key and may therefore occur only once.
 */
const colours = [
  'black',
  'primary',
  'inactive',
  'error',
  'success',
  'pending',
  'pl_text_green',
  'dark_blue_text',
];

/**
 * `LONG_TEXT` appears twice, once free to wrap and once limited to two lines, so that the cut can
 * be compared with the full text.
 */
export const texts: Section = {
  title: 'Texts',
  specimens: [
    [
      'Sizes',
      () => (
        <Column>
          {Object.keys(fontSizeObj).map((size) => (
            <VynText key={size} size={size as FontSize}>{`${size}: Pay ₹ 1,250 today`}</VynText>
          ))}
        </Column>
      ),
    ],
    [
      'Faces',
      () => (
        <Column>
          {faces.map((face) => (
            <VynText key={face} fontStyle={face} size="m">
              {face}
            </VynText>
          ))}
          <HeaderText>HeaderText</HeaderText>
        </Column>
      ),
    ],
    [
      'Colours',
      () => (
        <Column>
          {colours.map((colour) => (
            <VynText key={colour} color={colour} underline={colour === 'primary'}>
              {colour}
            </VynText>
          ))}
        </Column>
      ),
    ],
    [
      'textStyles',
      () => (
        <Column>
          <Text style={textStyles.titleText}>titleText</Text>
          <Text style={textStyles.subTitleText}>subTitleText</Text>
          <Text style={textStyles.extraSmallTitleText}>extraSmallTitleText</Text>
        </Column>
      ),
    ],
    ['300 letters', () => <VynText style={{ marginHorizontal: 24 }}>{LONG_TEXT}</VynText>],
    [
      '300 letters, two lines',
      () => (
        <VynText numberOfLines={2} style={{ marginHorizontal: 24 }}>
          {LONG_TEXT}
        </VynText>
      ),
    ],
  ],
};
