import { createElement } from 'react';
import { AppRegistry, Text } from 'react-native';

// What any root view costs, for the bench to compare with.
AppRegistry.registerComponent('zubi', () => () => createElement(Text, null, 'Empty'));
