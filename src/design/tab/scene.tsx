import type { ReactNode } from 'react';

export interface SceneProps {
  isActive: boolean;
  children: ReactNode;
}

export const Scene = ({ children }: SceneProps) => children;
