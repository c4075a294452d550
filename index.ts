// Sets up lazy loading and the runtime of phones, so it must come first.
import 'expo'

import './src/app/start'
