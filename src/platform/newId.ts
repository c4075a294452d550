// Phones have no `crypto.getRandomValues`, which uuid needs.
import 'react-native-get-random-values'

export { v4 as newId } from 'uuid'
