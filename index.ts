// Sets up what split bundles and the phones' runtime need; it comes before everything else.
import 'expo'

import './src/app/start'
