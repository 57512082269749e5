/*
 * Collects specimens of the card application's components for the gallery. Most are static, with
 * callbacks that do nothing and sample text as content. The exception is `Sheets`, which keeps
 * state so that its modals can be opened and closed by hand. Components that would fill a page are
 * put in a `View` of fixed height, so that they fit into the scrolling list.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { IncorrectPanModal } from '../../../features/application/kit/IncorrectPanModal';
import { PrivacyModal, TermsAndConditionModal } from '../../../features/application/kit/legalTextModals';
import { ConfirmHeader } from '../../../features/application/offered/ConfirmHeader';
import { DetailsComp } from '../../../features/application/offered/DetailsComp';
import { TechnicalIssue } from '../../../features/decision/status/TechnicalIssue';
import { ScoreIndicator } from '../../../shared/application/address/ScoreIndicator';
import { ConfirmButton } from '../../../shared/application/kit/ConfirmButton';
import { ConfirmComp } from '../../../shared/application/kit/ConfirmComp';
import { LowAddressScoreModal } from '../../../shared/application/kit/LowAddressScoreModal';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { VynText } from '../../../ui/VynText';
import { Column, Row } from '../Row';
import type { Section } from '../Section';
import { nowhere } from './samples';

/**
 * Used three ways: as the button texts, as the React keys and, through `as const`, as the type of
 * the open sheet. A new name also needs its modal in `Sheets`, or its button opens nothing.
 */
const names = ['Terms', 'Privacy', 'TechnicalIssue', 'LowAddressScore', 'IncorrectPan'] as const;
/**
 * For required callbacks whose effect doesn't matter in the gallery.
 */
const ignore = () => {};

/**
 * Shows a button for each modal. All five modals stay mounted, and `isVisible` decides which one
 * is seen.
 */
function Sheets() {
  // Holds one name rather than a flag for each modal, so two can't be open together. Undefined
  // means that all are closed.
  const [open, setOpen] = useState<(typeof names)[number]>();
  // Set by the report button of `IncorrectPanModal` and never reset here. Closing and reopening
  // that modal therefore still shows it as submitted, until `Sheets` is mounted again.
  const [submitted, setSubmitted] = useState(false);
  const closeModal = () => setOpen(undefined);
  // Builds the two props that the modals share. After a press on "Privacy", `sheet('Privacy')`
  // gives `isVisible: true` and the other four give false.
  const sheet = (name: (typeof names)[number]) => ({ isVisible: open === name, closeModal });
  return (
    <Row>
      {names.map((name) => (
        <UnderlineButton key={name} text={name} onPress={() => setOpen(name)} />
      ))}
      <TermsAndConditionModal {...sheet('Terms')} />
      <PrivacyModal {...sheet('Privacy')} />
      <TechnicalIssue {...sheet('TechnicalIssue')} />
      <LowAddressScoreModal {...sheet('LowAddressScore')} lowScoreCount={4} onPressHandler={closeModal} />
      <IncorrectPanModal
        {...sheet('IncorrectPan')}
        submitted={submitted}
        isSubmitting={false}
        onReportPressHandler={() => setSubmitted(true)}
      />
    </Row>
  );
}

/** Components that the forms of the card application share. */
export const application: Section = {
  title: 'Application',
  specimens: [
    ['Sheets', Sheets],
    [
      'ConfirmButton',
      () => (
        <Row>
          <ConfirmButton isActive onPress={ignore} />
          <ConfirmButton isActive={false} onPress={ignore} />
          <ConfirmButton isActive isLoading onPress={ignore} />
        </Row>
      ),
    ],
    [
      'ScoreIndicator',
      () => (
        <Column>
          {[0, 64, 100].map((score) => (
            <ScoreIndicator key={score} score={score} />
          ))}
        </Column>
      ),
    ],
    [
      'ConfirmHeader',
      () => <ConfirmHeader title="Your details" subTitle="As on your PAN card" onBackPress={ignore} />,
    ],
    ...(['type1', 'type2', 'type3'] as const).map((headerType): Section['specimens'][number] => [
      `DetailsComp, ${headerType}`,
      () => (
        <View style={{ height: 360 }}>
          <DetailsComp
            header="Your details"
            subHeader="As on your PAN card"
            headerType={headerType}
            headerSvgComp={<RoundIcon name="person" size={56} />}
            navigation={nowhere}
          >
            <VynText>The form</VynText>
          </DetailsComp>
        </View>
      ),
    ]),
    [
      'ConfirmComp',
      () => (
        <View style={{ height: 640 }}>
          <ConfirmComp
            title="Your details"
            subTitle="As on your PAN card"
            headerSvgComp={<RoundIcon name="person" size={56} />}
            navigation={nowhere}
          >
            <VynText>The form</VynText>
          </ConfirmComp>
        </View>
      ),
    ],
  ],
};
