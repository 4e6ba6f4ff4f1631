export { ErrorBoundary } from 'expo-router';
export { RootLayout as default } from '@/frame/start/root-layout';
