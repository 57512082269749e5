/*
 * Builds the gallery section for category icons, store images, status marks, control icons and the
 * general icon set. Pictures are generated as data URIs, so those specimens need no network. Names
 * that aren't known and a path without a picture are mixed in, to show what the components draw
 * when they have nothing suitable.
 */
import { CategoryIcon } from '../../../ui/categories/CategoryIcon';
import { ControlIconSvg } from '../../../ui/icons/ControlIconSvg';
import { glyphs } from '../../../ui/icons/glyphs';
import { Icon } from '../../../ui/icons/Icon';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { Column, Row } from '../Row';
import type { Section } from '../Section';

/**
 * Each value is passed to CategoryIcon as it stands and is also the React key, so it must be
 * unique. The last one matches no category and shows the fallback.
 */
const categories = [
  'Food & Dining',
  'Shopping',
  'Travel',
  'Entertainment',
  'Groceries',
  'Bills and Utilities',
  'Media',
  'Health & Wellness',
  'Fuel',
  'Taxi/Rick/Metro',
  'Electronics',
  'Transfers',
  'Fees & Charges',
  'Education',
  'Insurance',
  'Rent',
  'Jewellery & Watches',
  'atm',
  'emi',
  'eretail',
  'refund',
  'repayments',
  'redumption',
  'wallet',
  'Other',
  'One that nobody knows',
];

/**
 * Holds 13 ids, split at single spaces. A double space or a line break would produce a wrong or
 * empty id.
 */
const controls =
  'Ecom EcomCof POS Contactless ATM BharatQR TapAndPay SwipeToPay OverLimit Rupee QuorvelStatus Lock Verified';

/**
 * Draws a filled rectangle with a white circle in the middle. The markup has to be encoded,
 * because a raw # in a colour would start the fragment of the URI and cut the picture off:
 * '#0A1C54' becomes '%230A1C54'.
 */
const svg = (width: number, height: number, fill: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${fill}"/><circle cx="50%" cy="50%" r="20%" fill="white"/></svg>`,
  )}`;
const LOGO = svg(100, 100, '#0A1C54');
/**
 * Three times as wide as it is high, unlike the square logo, so it shows what a fixed box of 80 by
 * 80 does to a picture with another shape.
 */
const BANNER = svg(600, 200, '#1F4BFF');
/**
 * Leads to no picture, so that the specimens reach the state after a failed load.
 */
const MISSING = '/sandbox/no-such-picture.png';

/**
 * Icons are listed from the keys of glyphs, so a new glyph appears without a change here.
 * StatusMark gets true, false and null, where null stands for a result that isn't known yet.
 */
export const pictures: Section = {
  title: 'Pictures',
  specimens: [
    [
      'CategoryIcon',
      () => (
        <Row>
          {categories.map((category) => (
            <CategoryIcon key={category} category={category} imageSizeType="big" />
          ))}
        </Row>
      ),
    ],
    [
      'Square, ringed, with a merchant, in the flow, with a logo that is missing',
      () => (
        <Row>
          <CategoryIcon category="Fuel" isSquare imageSizeType="big" />
          <CategoryIcon category="Fuel" borderWidth={3} />
          <CategoryIcon category="Fuel" merchantLogo={LOGO} />
          <CategoryIcon category="Fuel" merchantLogo={LOGO} removeMerchantAbsoultePositioning />
          <CategoryIcon category="Fuel" merchantLogo={MISSING} />
        </Row>
      ),
    ],
    [
      'VynStoreImage: by its width, in a fixed box, missing',
      () => (
        <Column>
          <VynStoreImage
            uri={BANNER}
            width="85%"
            containerStyle={{ alignSelf: 'center', borderRadius: 12 }}
            showPlaceholder
          />
          <Row>
            <VynStoreImage uri={BANNER} containerStyle={{ width: 80, height: 80, borderRadius: 16 }} />
            <VynStoreImage
              uri={MISSING}
              containerStyle={{ width: 80, height: 80, borderRadius: 16 }}
              showPlaceholder
            />
          </Row>
        </Column>
      ),
    ],
    [
      'StatusMark: good, bad, not known yet',
      () => (
        <Row>
          <StatusMark isGood />
          <StatusMark isGood={false} />
          <StatusMark isGood={null} />
        </Row>
      ),
    ],
    [
      'ControlIconSvg',
      () => (
        <Row>
          {controls.split(' ').map((id) => (
            <ControlIconSvg key={id} id={id} size={28} color={THEME.text_blue} />
          ))}
        </Row>
      ),
    ],
    [
      'Icon',
      () => (
        <Row>
          {Object.keys(glyphs).map((name) => (
            <Icon key={name} name={name} />
          ))}
          <Icon name="one that nobody knows" />
        </Row>
      ),
    ],
  ],
};
