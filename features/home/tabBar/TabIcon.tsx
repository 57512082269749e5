import Svg, { Path } from 'react-native-svg';
import { palette } from '../../../ui/theme/palette';

interface Drawing {
  /** SVG path of the icon's outline. The outline is filled while the tab is selected. */
  body: string;
  /** Lines inside the outline. They are white while the tab is selected. */
  lines?: string;
  /** Lines above the outline. They always have the tab's colour. */
  handle?: string;
}

const drawings: Record<string, Drawing> = {
  Home: {
    body: 'M4 10.6 12 4l8 6.6V18.5a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5z',
    lines: 'M12 20v-5',
  },
  Service: {
    body: 'M5 6h14a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2z',
    lines: 'M3 10.5h18M7 14.5h3',
  },
  Store: {
    body: 'M5.5 8h13l1 10.4a1.5 1.5 0 0 1-1.5 1.6H6a1.5 1.5 0 0 1-1.5-1.6z',
    lines: 'M8.5 8v3M15.5 8v3',
    handle: 'M8.5 8V7a3.5 3.5 0 0 1 7 0v1',
  },
  Insights: {
    body: 'M5 12h3v8H5zM10.5 4h3v16h-3zM16 9h3v11h-3z',
  },
  Rewards: {
    body: 'M12 3.8l2.5 5.1 5.6.8-4 4 .9 5.6-5-2.7-5 2.7.9-5.6-4-4 5.6-.8z',
  },
};

export function TabIcon({ label, isActive }: { label: string; isActive: boolean }) {
  const { body, lines, handle } = drawings[label] ?? { body: 'M6 12a6 6 0 1 0 12 0a6 6 0 1 0-12 0' };
  const color = isActive ? palette.blue : palette.slate;
  const line = { strokeWidth: 1.8, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  return (
    <Svg width={SIZE} height={SIZE} viewBox="0 0 24 24" fill="none">
      <Path d={body} fill={isActive ? color : 'none'} stroke={color} {...line} />
      {lines && <Path d={lines} stroke={isActive ? palette.white : color} {...line} />}
      {handle && <Path d={handle} stroke={color} {...line} />}
    </Svg>
  );
}

const SIZE = 39 * 0.7;
