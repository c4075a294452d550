/** Phones keep their default: there `fetch` adds a parameter to the address when caching is off. */
export const fetchCache: RequestCache | undefined = undefined
