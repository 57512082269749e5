import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

const Stack = createStackNavigator();
const FirstScreen = () => <Text>Nothing</Text>;

/** The least that an app on our packages can be: one screen, there from the start. */
registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="FirstScreen" component={FirstScreen} />
    </Stack.Navigator>
  </NavigationContainer>
));
