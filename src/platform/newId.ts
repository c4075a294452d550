// Phones have no secure random numbers of their own; uuid takes them from here.
import 'react-native-get-random-values'

export { v4 as newId } from 'uuid'
