import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

const Stack = createStackNavigator();
const FirstScreen = () => <Text>Nothing</Text>;

/**
 * Minimal app that `scripts/bench.mjs` compares with the real app. It has the same main packages, but only one page,
 * which isn't loaded lazily.
 */
registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="FirstScreen" component={FirstScreen} />
    </Stack.Navigator>
  </NavigationContainer>
));
