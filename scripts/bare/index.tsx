import 'expo';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AppRegistry, Text } from 'react-native';

const Stack = createNativeStackNavigator();
const Screen = () => <Text>Pronto</Text>;

/** One line of text on the toolkit of the app: what `npm run bench` compares the app with. */
const Bare = () => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Bare" component={Screen} />
    </Stack.Navigator>
  </NavigationContainer>
);

AppRegistry.registerComponent('Bare', () => Bare);
const rootTag = document.getElementById('root') as never;
AppRegistry.runApplication('Bare', { initialProps: {}, rootTag });
