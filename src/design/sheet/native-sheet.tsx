export { TrueSheet as NativeSheet } from '@lodev09/react-native-true-sheet';
