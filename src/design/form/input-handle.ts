import type { TextInput } from 'react-native';

export const inputHandle = (view: TextInput) => view;
