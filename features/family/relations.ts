/** By the backend's name for a relation the customer's. */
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

/** The other way round: what an invitation says of it. */
export const relation = Object.fromEntries(
  Object.entries(relationMapping).map(([code, label]) => [label, code]),
) as Readonly<Record<RelationLabel, string>>; // Each label stands there once.

/** Undefined for a relation that this app has no word for. */
export const relationLabelOf = (code: string | undefined): RelationLabel | undefined =>
  code !== undefined && Object.hasOwn(relationMapping, code)
    ? relationMapping[code as keyof typeof relationMapping]
    : undefined;
