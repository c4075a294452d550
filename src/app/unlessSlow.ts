const PATIENCE_MS = 8000

/** The answer, or nothing when it fails or takes long. For what people can do without: nobody is held up by it. */
export const unlessSlow = <Answer>(answer: Promise<Answer>) =>
  new Promise<Answer | undefined>(resolve => {
    const timer = setTimeout(resolve, PATIENCE_MS)
    answer.then(resolve, () => resolve(undefined)).finally(() => clearTimeout(timer))
  })
