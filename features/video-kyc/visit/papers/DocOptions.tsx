/*
 * Shows documents as radio rows and translates between their codes and their positions in `docs`.
 * If `chosen` is null, the position is -1, which matches no row. Descriptions are only passed on
 * if at least one document has one.
 */
import { RadioRows } from '../../../../ui/forms/RadioRows';
import type { ProofDoc } from './proofDocs';

interface DocOptionsProps {
  label: string;
  docs: readonly ProofDoc[];
  /** Code of the chosen document. */
  chosen: string | null;
  onChoose: (code: string) => void;
}

export const DocOptions = ({ label, docs, chosen, onChoose }: DocOptionsProps) => (
  <RadioRows
    label={label}
    options={docs.map((doc) => doc.label)}
    details={docs.some(({ description }) => description) ? docs.map((doc) => doc.description) : undefined}
    chosen={docs.findIndex(({ code }) => code === chosen)}
    onChoose={(index) => onChoose(docs[index].code)}
  />
);
