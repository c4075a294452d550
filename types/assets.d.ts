// What Metro hands over for a picture: a numbered asset on phones, an address in the browser.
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
