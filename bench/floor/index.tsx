import 'expo';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { FlashList } from '@shopify/flash-list';
import { AppRegistry, Image, StyleSheet, Text, TextInput, View } from 'react-native';
import { enableScreens } from 'react-native-screens';

enableScreens(true);

const pictureOf = (hue: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 50 50"><rect width="50" height="50" fill="hsl(${hue},50%,50%)"/></svg>`,
  )}`;
const pictures = Array.from({ length: 20 }, (_, index) => pictureOf(index * 18));
const marks = ['New', 'Active', 'Paid', 'Lost'];

// As in every list no row is like the one before: a browser draws only what has changed.
const rows = Array.from({ length: 5000 }, (_, index) => ({
  picture: pictures[index % pictures.length],
  mark: marks[index % marks.length],
  name: `Row ${index}`,
  news: `What happened last in row ${index}, longer than its place`,
  ago: `${index % 60} min`,
}));
const Stack = createNativeStackNavigator();

/** A row like the app's, written as plainly as can be: what the app needs beyond it is its own code's doing. */
const Row = ({ item }: { item: (typeof rows)[number] }) => (
  <View testID="row" style={styles.row}>
    <View>
      <Image source={{ uri: item.picture }} style={styles.picture} />
      <Text style={styles.mark}>{item.mark}</Text>
    </View>
    <View style={styles.middle}>
      <Text numberOfLines={1}>{item.name}</Text>
      <Text numberOfLines={1}>{item.news}</Text>
    </View>
    <Text>{item.ago}</Text>
  </View>
);

/** The least that this toolkit can do: a navigator, an input and a list. */
const Rows = () => (
  <View style={styles.page}>
    <TextInput />
    <FlashList data={rows} renderItem={Row} />
  </View>
);

const Floor = () => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Rows" component={Rows} />
    </Stack.Navigator>
  </NavigationContainer>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { flexDirection: 'row', height: 90, padding: 10, borderBottomWidth: 1 },
  picture: { width: 50, height: 50, borderRadius: 25 },
  mark: { textAlign: 'center' },
  middle: { flex: 1, paddingHorizontal: 10 },
});

AppRegistry.registerComponent('floor', () => Floor);
AppRegistry.runApplication('floor', { rootTag: document.getElementById('root') });
