/*
 * Shows the terms that a customer moving to a new card has to agree to, with links to the legal
 * documents. The checked state belongs to the parent, which also calls `migrationTerms` to learn
 * whether agreement is needed at all.
 */
import type { ReactNode } from 'react';
import type { LegalDocument } from '../../../core/links/mitcObj';
import { migrationData } from '../../../shared/fd/migrationData';
import { CheckBoxContainer } from '../../../ui/forms/CheckBoxContainer';
import { LegalLink } from '../../../ui/LegalLink';

const links: readonly [text: string, document: LegalDocument][] = [
  ['EMI Terms and Conditions', 'emi'],
  ['Bank TnC', 'mitc'],
  ['MITC', 'privacy'],
];

/** Returns the terms for customers who move to a new card. Undefined if there are no terms for this customer. */
export function migrationTerms(): string | undefined {
  const { cohortCode, termsAndCond } = migrationData.data;
  return cohortCode ? termsAndCond[cohortCode] : undefined;
}

interface MigrationCheckBoxProps {
  isChecked: boolean;
  setChecked: (isChecked: boolean) => void;
}

export function MigrationCheckBox({ isChecked, setChecked }: MigrationCheckBoxProps) {
  const terms = migrationTerms();
  if (!terms) return null;
  // Puts ' & ' before each link but the first, where `index > 0` gives false and React renders
  // nothing. Three links therefore get two separators.
  const documents = links.flatMap(([text, document], index): ReactNode[] => [
    index > 0 && ' & ',
    <LegalLink key={document} size="xxs" document={document}>
      {text}
    </LegalLink>,
  ]);
  return <CheckBoxContainer isChecked={isChecked} onChecked={setChecked} text={[terms, ' ', ...documents]} />;
}
