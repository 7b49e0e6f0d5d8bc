import { StatusBar } from 'react-native';

/** Android's status bar lies over the page. An iPhone tells no height: its pages begin below. */
export const belowStatusBar = { marginTop: StatusBar.currentHeight ?? 0 };
