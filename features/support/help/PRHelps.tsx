import { Strip } from '../../../ui/Strip';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { PersonalizedHelp } from './PersonalizedHelp';
import type { HelpPrediction } from './predictions';

/** Shows the help topics that the backend suggests for this customer, for example about the last bill. */
export function PRHelps({ predictionData }: { predictionData: readonly HelpPrediction[] }) {
  if (predictionData.length === 0) return null;
  const width = predictionData.length === 1 ? DIMENSIONS.CONTAINER_WIDTH : SCREEN_WIDTH * 0.78;
  return (
    <Strip
      data={predictionData}
      gap={12}
      contentStyle={{ paddingHorizontal: SCREEN_WIDTH * 0.075 }}
      renderItem={(prediction) => <PersonalizedHelp predictionData={prediction} width={width} />}
    />
  );
}
