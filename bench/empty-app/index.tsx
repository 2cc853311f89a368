import { Text } from 'react-native';

/** The least that an app of these versions can be; `npm run bench` measures the real one beside it. */
export default function Empty() {
  return <Text testID="ready">Ready</Text>;
}
