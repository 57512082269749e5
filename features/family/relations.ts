/** Labels of the relations, by the backend's codes. */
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

/** The backend's codes of the relations, by their labels. */
export const relation = Object.fromEntries(
  Object.entries(relationMapping).map(([code, label]) => [label, code]),
) as Readonly<Record<RelationLabel, string>>; // This cast is safe, because each label occurs only once.

/** Returns the label of a relation. Undefined if this app has no label for the code. */
export const relationLabelOf = (code: string | undefined): RelationLabel | undefined =>
  code !== undefined && Object.hasOwn(relationMapping, code)
    ? relationMapping[code as keyof typeof relationMapping]
    : undefined;
