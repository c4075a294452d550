/** Random integer, inclusive. */
export const getRandomNumer = (min: number, max: number) => min + Math.floor(Math.random() * (max - min + 1))

export const generateRandomValue = () => getRandomNumer(1, 500)
