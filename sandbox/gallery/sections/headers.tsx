/*
 * Builds the gallery section for page and form headers. The specimens hold no state: each draws
 * several variants of a header below one another, mostly a short text first and then LONG_NAME or
 * LONG_TEXT, so that wrapping or cutting off can be compared. Handlers and icons are shared
 * constants, which keeps the variants differing only in the props under test. Headers that
 * navigate by themselves take a navigation prop and get nowhere for it.
 */
import { FormHeader } from '../../../ui/forms/FormHeader';
import { FormHeaders } from '../../../ui/forms/FormHeaders';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { HeaderComponent } from '../../../ui/headers/HeaderComponent';
import { HeaderSet } from '../../../ui/headers/HeaderSet';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { Icon } from '../../../ui/icons/Icon';
import { SectionTitle } from '../../../ui/SectionTitle';
import { THEME } from '../../../ui/theme/THEME';
import { Column } from '../Row';
import type { Section } from '../Section';
import { LONG_NAME, LONG_TEXT, nowhere } from './samples';

/**
 * Does nothing, so pressing an arrow keeps the gallery open. It also stands in wherever else a
 * header needs a handler, such as the button at the right of TopHeader and "See all" in
 * SectionTitle.
 */
const back = () => {};
/**
 * A single element used by many headers. React elements are immutable descriptions, so the same
 * one can appear in several places and each place gets its own instance.
 */
const picture = <Icon name="credit-card" size={40} color={THEME.text_blue} />;
/**
 * Drawn in the white text colour, so it needs a darker header behind it to be seen.
 */
const more = <Icon name="more-vert" color={THEME.text_white} />;

/**
 * Some variants differ by what they leave out. The second CommonHeader has no onBackPress, while
 * the second FormHeader does get one together with showBack set to false, so there it is the flag
 * and not a missing handler that is on show. Subtitles given as arrays have one entry per part, as
 * with the OTP text and the email address in HeaderTop.
 */
export const headers: Section = {
  title: 'Headers',
  specimens: [
    [
      'TopHeader',
      () => (
        <Column>
          <TopHeader text="My card" onBackPress={back} right={more} rightLabel="More" onRightPress={back} />
          <TopHeader leftTitle="Beside the arrow" onBackPress={back} />
          <TopHeader text={LONG_NAME} onBackPress={back} />
          <TopHeader leftTitle={LONG_NAME} onBackPress={back} right={more} rightLabel="More" />
        </Column>
      ),
    ],
    [
      'CommonHeader',
      () => (
        <Column>
          <CommonHeader text="Statements" onBackPress={back} />
          <CommonHeader text="Statements" subText="All that were made since your card began" curveBorder />
          <CommonHeader text={LONG_NAME} onBackPress={back} />
          <CommonHeader text="Statements" subText={LONG_TEXT} onBackPress={back} />
        </Column>
      ),
    ],
    [
      'SectionTitle',
      () => (
        <Column>
          <SectionTitle title="Recent payments" />
          <SectionTitle title={LONG_NAME} more={{ text: 'See all', onPress: back }} />
        </Column>
      ),
    ],
    ['HeaderComponent', () => <HeaderComponent text="Near you" />],
    [
      'HeaderSet',
      () => (
        <Column>
          <HeaderSet.HeaderTop
            title="Check your email"
            subtitle={['We have sent an OTP to', 'asha@example.com']}
          >
            {picture}
          </HeaderSet.HeaderTop>
          <HeaderSet.HeaderSmall title="Enter your PAN">{picture}</HeaderSet.HeaderSmall>
          <HeaderSet.TitleHeader title="Your address" subtitle="Your card goes there" navigation={nowhere} />
          <HeaderSet.TitleHeader title={LONG_NAME} navigation={nowhere} />
          <HeaderSet.TitleHeaderAlt title="Your limit" subtitle="₹ 1,50,000" />
        </Column>
      ),
    ],
    [
      'FormHeader',
      () => (
        <Column>
          <FormHeader header="About you" subHeader="As on your PAN card" logo={picture} onBackPress={back} />
          <FormHeader header="Without a second line" logo={picture} onBackPress={back} showBack={false} />
        </Column>
      ),
    ],
    [
      'FormHeaders',
      () => (
        <Column>
          <FormHeaders.HeaderImageCenter title="Monthly limit" subtitle={['For each member of your family']}>
            {picture}
          </FormHeaders.HeaderImageCenter>
          <FormHeaders.NewTitle
            title="Personal details"
            subtitle="Two minutes at most"
            navigation={nowhere}
          />
        </Column>
      ),
    ],
  ],
};
