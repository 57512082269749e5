import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

const Stack = createStackNavigator();
const FirstScreen = () => <Text>Nothing</Text>;

/**
 * Minimal app with the main packages of this project: a single screen that isn't loaded lazily. `scripts/bench.mjs`
 * compares the app's start with it.
 */
registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="FirstScreen" component={FirstScreen} />
    </Stack.Navigator>
  </NavigationContainer>
));
