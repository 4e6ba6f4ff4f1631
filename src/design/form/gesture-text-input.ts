import { cssInterop } from 'nativewind';
import { TextInput } from 'react-native-gesture-handler';

cssInterop(TextInput, { className: 'style' });

export { TextInput as GestureTextInput };
