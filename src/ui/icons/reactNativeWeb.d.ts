/** The package has no types; all else of it is imported as "react-native". */
declare module 'react-native-web' {
  /** An element of the browser that takes the properties and styles of a view. */
  export function unstable_createElement(name: string, props: object): React.JSX.Element;
}
