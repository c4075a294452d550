import type { z } from 'zod'

import { fail } from './failure'

/** Wraps an operation with the validation of its input. */
export const operation =
  <S extends z.ZodType>(schema: S, run: (input: z.output<S>) => object | void) =>
  (input: unknown) => {
    const result = schema.safeParse(input)
    if (!result.success) return fail('InvalidParameterException', 'The request is not valid.')
    return run(result.data) ?? {}
  }
