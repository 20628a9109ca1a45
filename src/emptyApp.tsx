import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** What `npm run bench` measures the app against: the framework with a single text. */
registerRootComponent(() => <Text>Kovalo</Text>);
