/*
 * Lets the lists inside the tabs reload the recommended benefits above them and see whether that
 * reload is running.
 */
import { createProvidedContext } from '@/frame/storage/provided';

interface BenefitTabContextValue {
  /** Loads the recommended benefits anew. */
  refetch: () => unknown;
  isRefetching: boolean;
}

export const [BenefitTabContext, useBenefitTabContext] = createProvidedContext<BenefitTabContextValue>(
  'must be used within a BenefitTab',
);
