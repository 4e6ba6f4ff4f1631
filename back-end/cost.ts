import { getNullableType, GraphQLError, isListType } from 'graphql';
import { getComplexity, type ComplexityEstimator } from 'graphql-query-complexity';
import type { Plugin } from 'graphql-yoga';

import { invalidInput } from './refusals';

/** How many rows a list counts for. Some have more, most have fewer. */
const ROWS = 10;
/** Several times what the app's largest screen asks for. */
const MAX_COST = 20_000;

const fieldCost: ComplexityEstimator = ({ field, childComplexity }) =>
  1 + childComplexity * (isListType(getNullableType(field.type)) ? ROWS : 1);

/** Refuses queries that nest list in list until their answer outgrows the machine. */
export const costLimit: Plugin = {
  onExecute({ args, setResultAndStopExecution }) {
    try {
      const cost = getComplexity({
        schema: args.schema,
        query: args.document,
        variables: args.variableValues ?? {},
        estimators: [fieldCost],
      });
      if (cost > MAX_COST) throw invalidInput('The query asks for too much at once.');
    } catch (error) {
      if (!(error instanceof GraphQLError)) throw error;
      setResultAndStopExecution({ errors: [error] });
    }
  },
};
