import type { graphql } from '../src/frame/data/graphql';

/** An input or enum type of schema.graphql, by its name there. */
export type Input<Name extends string> = ReturnType<typeof graphql.scalar<Name>>;
