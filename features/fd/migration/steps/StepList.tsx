/*
 * Stacks the steps and joins neighbouring boxes with a short dashed line.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { VerticalDashes } from '../../../../ui/VerticalDashes';
import { type MigrationStep, SepratorBox, STEP_BLUE } from './SepratorBox';

/**
 * The joining line belongs to the step above it: after a finished green step it is green, even if
 * the next step is still blue. The first step gets none, so `index - 1` stays within the list.
 */
export const StepList = ({ steps }: { steps: readonly MigrationStep[] }) => (
  <View style={{ alignSelf: 'stretch' }}>
    {steps.map((step, index) => (
      <Fragment key={step.title ?? index}>
        {index > 0 && (
          <VerticalDashes
            dashColor={steps[index - 1].dashColor ?? STEP_BLUE}
            dashGap={5}
            // This margin aligns the dashed line with the middle of the badges.
            style={{ height: 10, marginLeft: 37 }}
          />
        )}
        <SepratorBox {...step} />
      </Fragment>
    ))}
  </View>
);
