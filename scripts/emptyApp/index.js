import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text } from 'react-native';

/** What any app of this toolchain needs at least. `npm run bench` compares its start with ours. */
registerRootComponent(() => createElement(Text, null, 'Hello'));
