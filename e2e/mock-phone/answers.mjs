/** Has what is known, and makes up the rest: only what the app depends on has to be told. */
export const vague = (known, otherwise) =>
  new Proxy(known, {
    get: (own, name) => (name in own || typeof name === 'symbol' || name === 'then' ? own[name] : otherwise(name)),
  })

/** Modules of the phone's own side; those that are known as undefined are absent. */
export const modulesOf = (known, otherwise) => {
  const made = new Map()
  return vague({}, name => {
    if (!made.has(name))
      made.set(name, name in known ? known[name] && vague(known[name], otherwise) : vague({}, otherwise))
    return made.get(name)
  })
}

/** Each of them would say that this is another kind of build. */
export const absent = {
  EXDevLauncher: undefined,
  ExpoGo: undefined,
  ExpoObserve: undefined,
  ExpoUpdates: undefined,
  NativeUnimoduleProxy: undefined,
}
