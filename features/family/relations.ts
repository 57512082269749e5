export const relationMapping = {
  FATHER: 'Father',
  MOTHER: 'Mother',
  SPOUSE: 'Spouse',
  BROTHER: 'Brother',
  SISTER: 'Sister',
  SON: 'Son',
  DAUGHTER: 'Daughter',
} as const;

export type RelationLabel = (typeof relationMapping)[keyof typeof relationMapping];

/** Relation codes of the backend, by label: "Father" → "FATHER". */
export const relation = Object.fromEntries(
  Object.entries(relationMapping).map(([code, label]) => [label, code]),
) as Readonly<Record<RelationLabel, string>>; // This cast is safe, because the object has a code for each label.

/** Returns the label of a relation: "FATHER" → "Father". Returns undefined for codes without a label. */
export const relationLabelOf = (code: string | undefined): RelationLabel | undefined =>
  code !== undefined && Object.hasOwn(relationMapping, code)
    ? relationMapping[code as keyof typeof relationMapping]
    : undefined;
