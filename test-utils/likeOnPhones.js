require('./phoneEngine').takeAway(globalThis)
