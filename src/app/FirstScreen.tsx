import { Text } from 'react-native'

export const FirstScreen = () => <Text>Wenlow</Text>
