import type * as phone from './linking-address';

/** A page always has an address; that it was opened says nothing. */
export const useLinkingAddress: typeof phone.useLinkingAddress = () => null;

export const forgetLinkingAddress: typeof phone.forgetLinkingAddress = () => undefined;
