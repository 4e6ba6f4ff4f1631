import { LinearGradient } from 'expo-linear-gradient';
import { cssInterop } from 'nativewind';

// On the phone a view of a library takes classes only once it is registered.
cssInterop(LinearGradient, { className: 'style' });

export { LinearGradient };
