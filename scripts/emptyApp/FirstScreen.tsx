/*
 * Renders one fixed text, without props, state or navigation.
 */
import { Text } from 'react-native';

export default function FirstScreen() {
  return <Text>Nothing</Text>;
}
