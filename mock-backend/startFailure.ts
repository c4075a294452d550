/** Why the backend can't start, in a sentence for whoever started it. */
export class StartFailure extends Error {}
