import { AppRegistry } from 'react-native';
import { Entry } from './src/app/Entry';

AppRegistry.registerComponent('zubi', () => Entry);
