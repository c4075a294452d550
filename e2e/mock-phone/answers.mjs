/** A proxy with the given properties that invents all others; only what the app depends on has to be defined. */
export const vague = (known, otherwise) =>
  new Proxy(known, {
    get: (own, name) => (name in own || typeof name === 'symbol' || name === 'then' ? own[name] : otherwise(name)),
  })

/** Native modules; those defined as undefined are absent. */
export const modulesOf = (known, otherwise) => {
  const made = new Map()
  return vague({}, name => {
    if (!made.has(name))
      made.set(name, name in known ? known[name] && vague(known[name], otherwise) : vague({}, otherwise))
    return made.get(name)
  })
}

/** Their presence would indicate another kind of build. */
export const absent = {
  EXDevLauncher: undefined,
  ExpoGo: undefined,
  ExpoObserve: undefined,
  ExpoUpdates: undefined,
  NativeUnimoduleProxy: undefined,
}
