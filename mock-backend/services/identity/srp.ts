import { createHash, createHmac, getDiffieHellman, hkdfSync, randomBytes, timingSafeEqual } from 'node:crypto'

/** Pool name that the client hashes into each password: the pool id after "_". */
const pool = (process.env.EXPO_PUBLIC_USER_POOL ?? 'ca-central-1_WenlowDev').split('_')[1] ?? ''

const toNumber = (bytes: Buffer) => BigInt(`0x${bytes.toString('hex') || '0'}`)

const N = toNumber(getDiffieHellman('modp15').getPrime())
const g = 2n

/** Big-endian bytes of a positive number, padded with a zero byte before a set top bit. */
const toBytes = (value: bigint) => {
  const hex = value.toString(16)
  const even = hex.length % 2 ? `0${hex}` : hex
  return Buffer.from(/^[89a-f]/.test(even) ? `00${even}` : even, 'hex')
}

const hash = (...parts: (Buffer | string)[]) => {
  const sum = createHash('sha256')
  for (const part of parts) sum.update(part)
  return sum.digest()
}

const power = (base: bigint, exponent: bigint) => {
  let result = 1n
  let square = base % N
  for (let rest = exponent; rest > 0n; rest >>= 1n) {
    if (rest & 1n) result = (result * square) % N
    square = (square * square) % N
  }
  return result
}

const k = toNumber(hash(toBytes(N), toBytes(g)))

/** SRP verifier: checks a proof of the password, but can't be used to sign in. */
export interface PasswordVerifier {
  salt: string
  verifier: string
}

const derive = (username: string, password: string, salt: bigint) =>
  power(g, toNumber(hash(toBytes(salt), hash(`${pool}${username}:${password}`)))).toString(16)

export const makeVerifier = (username: string, password: string): PasswordVerifier => {
  const salt = toNumber(randomBytes(16))
  return { salt: salt.toString(16), verifier: derive(username, password, salt) }
}

export const isPassword = (username: string, password: string, stored: PasswordVerifier) =>
  derive(username, password, BigInt(`0x${stored.salt}`)) === stored.verifier

export interface Proof {
  B: string
  accepts: (secretBlock: string, timestamp: string, signature: string) => boolean
}

/** Server side of SRP-6a. Undefined for a client value that would make the secret predictable. */
export const startProof = (username: string, stored: PasswordVerifier, clientValue: string): Proof | undefined => {
  if (!/^[0-9a-f]{1,1024}$/i.test(clientValue)) return undefined
  const A = BigInt(`0x${clientValue}`)
  if (A % N === 0n) return undefined

  const v = BigInt(`0x${stored.verifier}`)
  const b = toNumber(randomBytes(32))
  const B = (k * v + power(g, b)) % N
  const u = toNumber(hash(toBytes(A), toBytes(B)))

  return {
    B: B.toString(16),
    accepts: (secretBlock, timestamp, signature) => {
      const S = power(A * power(v, u), b)
      const key = Buffer.from(hkdfSync('sha256', toBytes(S), toBytes(u), 'Caldera Derived Key', 16))
      const expected = createHmac('sha256', key)
        .update(`${pool}${username}`)
        .update(Buffer.from(secretBlock, 'base64'))
        .update(timestamp)
        .digest()
      const given = Buffer.from(signature, 'base64')
      return given.length === expected.length && timingSafeEqual(given, expected)
    },
  }
}
