// Arithmetic of SRP, which is native code on phones.
const hex = (text: string) => BigInt(`0x${text}`)
const power = (base: bigint, exponent: bigint, modulus: bigint) => {
  let result = 1n
  let square = ((base % modulus) + modulus) % modulus
  for (let left = exponent; left > 0n; left >>= 1n) {
    if (left & 1n) result = (result * square) % modulus
    square = (square * square) % modulus
  }
  return result
}

type Numbers = Record<string, string>
let modulus = 0n

export const identityArithmetic = {
  computeModPow: async ({ base = '', exponent = '', divisor = '' }: Numbers) => {
    modulus = hex(divisor)
    return power(hex(base), hex(exponent), modulus).toString(16)
  },
  computeS: async ({ g = '', x = '', k = '', a = '', b = '', u = '' }: Numbers) =>
    power(hex(b) - hex(k) * power(hex(g), hex(x), modulus), hex(a) + hex(u) * hex(x), modulus).toString(16),
}
