// Dresses somebody in a scene's light: clothes take the shade of the hour, edges its sun.
export const inLight = (mood, dim = 0.3) => ({
  dusk: mood.figure,
  dim,
  light: [0.75, -0.7, mood.light, 0.9, 0.45],
})
