import { BottomSheetTextInput } from '@gorhom/bottom-sheet';
import { cssInterop } from 'nativewind';

cssInterop(BottomSheetTextInput, { className: 'style' });

export { BottomSheetTextInput as SheetTextInput };
