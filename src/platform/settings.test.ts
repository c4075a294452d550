test('a build for real services listens to no local backend', () => {
  process.env.EXPO_PUBLIC_SOCIAL_URL = 'https://social.example/v1'
  const { settings } = jest.requireActual<typeof import('./settings')>('./settings')
  expect(settings.pushes).toBe('')
})
