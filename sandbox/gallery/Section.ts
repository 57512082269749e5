import type { ComponentType } from 'react';

/** A component in one of its states, with the title that the gallery shows above it. */
export type Specimen = readonly [name: string, Specimen: ComponentType];

export interface Section {
  title: string;
  specimens: readonly Specimen[];
}
