import { Text } from 'react-native';

export function MainApp() {
  return <Text>Quellary</Text>;
}
