import type { graphql } from '../src/frame/data/graphql';

/** An input or enum type of schema.graphql, by its name there. */
export type Input<Name extends string> = ReturnType<typeof graphql.scalar<Name>>;

/** The nearest number that an answer can hold: one beyond would take the whole answer away. */
export const nearestInt = (value: number) => Math.max(-(2 ** 31), Math.min(Math.round(value), 2 ** 31 - 1));
