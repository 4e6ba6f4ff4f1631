import type { ReactNode } from 'react';

import { FullScreenCentered } from '@/design/full-screen-centered';
import { Spinner } from '@/design/spinner';

import { CommonError } from './common-error';

interface NotThereYetProps {
  isLoading: boolean;
  /** Starts a reload. Without it the error block has no button. */
  onRetry?: Parameters<typeof CommonError>[0]['onPress'];
  /** Stands there while loading, in place of the spinner. */
  placeholder?: ReactNode;
  /** The error block's picture. */
  type?: Parameters<typeof CommonError>[0]['type'];
  className?: string;
}

/** Stands in place of content without data: something that moves while it loads, else the error block. */
export function NotThereYet({ isLoading, onRetry, placeholder, type = 'x', className }: NotThereYetProps) {
  if (isLoading && placeholder !== undefined) return placeholder;
  return (
    <FullScreenCentered className={className ?? 'z-0'}>
      {isLoading ? <Spinner /> : <CommonError type={type} {...(onRetry && { onPress: onRetry })} />}
    </FullScreenCentered>
  );
}
