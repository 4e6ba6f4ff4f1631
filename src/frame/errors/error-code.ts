/** Codes of failures that the app itself makes. */
export const ErrorCode = {
  DEVICE_NETWORK_ERROR: 'DEVICE_NETWORK_ERROR',
} as const;
