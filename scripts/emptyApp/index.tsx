import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { lazy, Suspense } from 'react';

const Stack = createStackNavigator();
const FirstScreen = lazy(() => import('./FirstScreen'));

/** An app on our packages that does nothing. Its screen loads when it is opened, as ours do. */
registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <Suspense fallback={null}>{children}</Suspense>}
    >
      <Stack.Screen name="FirstScreen" component={FirstScreen} />
    </Stack.Navigator>
  </NavigationContainer>
));
