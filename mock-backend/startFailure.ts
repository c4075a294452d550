/** An expected reason why the backend can't start, printed without a stack trace. */
export class StartFailure extends Error {}
