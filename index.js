/*
 * Registers the root component under the name that starts it.
 */
import { AppRegistry } from 'react-native';
import { Entry } from './src/app/shell/Entry';

AppRegistry.registerComponent('zubi', () => Entry);
