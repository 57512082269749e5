/*
 * Draws one pressable tab for each route in the navigation state, in the order of that state. The
 * bar holds no selection itself: a press reports the route, and the highlight moves when a new
 * index comes in.
 */
import { Pressable, View } from 'react-native';
import { THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

interface Props {
  state: { index: number; routes: { key: string; name: string }[] };
  /**
   * Receives the route's name, not its key, which serves React alone.
   */
  onTabPress(route: string): void;
}

/**
 * Keyed by route name. A route without an entry here would get a tab without text.
 */
const labels: Record<string, string> = {
  HomeScreen: 'Home',
  PrimaryControls: 'Card',
  Store: 'Store',
  Analysis: 'Spends',
  Rewards: 'Rewards',
};

export function NewTabBar({ state, onTabPress }: Props) {
  return (
    <View style={{ flexDirection: 'row', backgroundColor: THEME.bg_white }}>
      {state.routes.map(({ key, name }, index) => (
        <Pressable
          key={key}
          accessibilityRole="tab"
          aria-selected={index === state.index}
          style={{ flex: 1, minHeight: 56, justifyContent: 'center' }}
          onPress={() => onTabPress(name)}
        >
          <VynText size="xxs" fontStyle="semiBold" color={index === state.index ? 'primary' : 'inactive'}>
            {labels[name]}
          </VynText>
        </Pressable>
      ))}
    </View>
  );
}
