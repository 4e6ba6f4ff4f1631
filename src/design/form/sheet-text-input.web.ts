// The sheet's own input fails on blur in a browser, which moves the page for the keyboard anyway.
export { TextInput as SheetTextInput } from 'react-native';
