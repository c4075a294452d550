// Metro resolves pictures to a numeric asset id on phones and to an address in browsers.
declare module '*.webp' {
  const picture: import('react-native').ImageRequireSource
  export default picture
}
declare module '*.png' {
  const picture: import('react-native').ImageRequireSource
  export default picture
}
declare module '*.ttf' {
  const font: number
  export default font
}
