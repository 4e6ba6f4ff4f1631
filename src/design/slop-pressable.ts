export { Pressable as SlopPressable } from 'react-native';
