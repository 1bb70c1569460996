import 'expo';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { FlashList } from '@shopify/flash-list';
import { AppRegistry, Text, TextInput, View } from 'react-native';
import { enableScreens } from 'react-native-screens';

enableScreens(true);

const rows = Array.from({ length: 5000 }, (_, index) => `Row ${index}`);
const Stack = createNativeStackNavigator();

/** The least that this toolkit can do: a navigator, an input and a list of plain rows. */
const Rows = () => (
  <View style={{ flex: 1 }}>
    <TextInput accessibilityLabel="Text" />
    <FlashList
      data={rows}
      renderItem={({ item }) => (
        <View testID="row" style={{ height: 90 }}>
          <Text>{item}</Text>
        </View>
      )}
    />
  </View>
);

const Floor = () => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Rows" component={Rows} />
    </Stack.Navigator>
  </NavigationContainer>
);

AppRegistry.registerComponent('floor', () => Floor);
AppRegistry.runApplication('floor', { rootTag: document.getElementById('root') });
