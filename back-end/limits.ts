import {
  defaultFieldResolver,
  GraphQLError,
  isObjectType,
  Kind,
  OperationTypeNode,
  parse,
  visit,
  type GraphQLSchema,
} from 'graphql';
import type { Plugin } from 'graphql-yoga';

import type { Context } from './context';
import { invalidInput } from './refusals';

/** Ten times what the app's longest query has. Deep ones would run out of stack. */
const MAX_TOKENS = 4000;
/** The app sets no limit to what people write, but everybody's phone loads it. */
const MAX_TEXT = 50_000;
/** The app's deepest input has seven levels. */
const MAX_DEPTH = 20;
/** Thousands of trips from an earlier version of the app. */
const MAX_INPUT = 50_000;
/** Whoever has brought as much as that can still load it at once: its largest answer is under four times that. */
const MAX_ANSWER = 200_000;
/** Nobody else is answered meanwhile. That largest query takes a tenth of it. */
const MAX_MS = 3000;

/** Counts the values, and refuses what no app sends. */
export function checkInput(value: unknown, depth = 0): number {
  if (typeof value === 'string' && value.length > MAX_TEXT) {
    throw invalidInput(`A text has up to ${MAX_TEXT} characters.`);
  }
  // Long texts fill the data file as many values do.
  if (typeof value === 'string') return 1 + value.length / 100;
  if (value === null || typeof value !== 'object') return 1;
  if (depth > MAX_DEPTH) throw invalidInput('The input is nested too deep.');
  const size = Object.values(value).reduce<number>((sum, part) => sum + checkInput(part, depth + 1), 1);
  if (size > MAX_INPUT) throw invalidInput(`An input has up to ${MAX_INPUT} values.`);
  return size;
}

export function parseQuery(query: Parameters<typeof parse>[0]) {
  const document = parse(query, { maxTokens: MAX_TOKENS });
  visit(document, {
    // No resolver counts it, so asked for under a thousand names it would grow without end.
    Field({ name, alias }) {
      if (name.value === '__typename' && alias) throw invalidInput('__typename goes by no other name.');
    },
  });
  for (const definition of document.definitions) {
    if (definition.kind !== Kind.OPERATION_DEFINITION || definition.operation !== OperationTypeNode.MUTATION)
      continue;
    const [change, ...others] = definition.selectionSet.selections;
    // A hundred in one request would hold up everybody, and their texts fill the data file.
    if (change?.kind !== Kind.FIELD || others.length > 0) throw invalidInput('A request makes one change.');
  }
  return document;
}

/** Refuses requests that would hold up or end the server for everybody. */
export const requestLimits: Plugin = {
  onParams({ params }) {
    checkInput(params);
  },
  onParse({ setParseFn }) {
    setParseFn(parseQuery);
  },
  // What GraphQL itself finds wrong with a request, before it has reached any field, has no code that the app knows.
  onResultProcess({ result }) {
    if (!('errors' in result)) return;
    for (const { path, extensions } of result.errors ?? []) {
      if (path || extensions['unexpected']) continue;
      // Without a status of its own it is answered like any other refusal.
      Object.assign(extensions, { code: 'INVALID_INPUT_ERROR', http: undefined });
    }
  },
};

/**
 * Ends answers that grow without end, as when lists are nested in one another. The query alone doesn't tell: some
 * people have hundreds of rows.
 */
export function limitAnswers(schema: GraphQLSchema): void {
  for (const type of Object.values(schema.getTypeMap())) {
    // What has been changed by then would stay, though the answer speaks of a failure.
    if (!isObjectType(type) || type === schema.getMutationType()) continue;
    for (const field of Object.values(type.getFields())) {
      const { resolve = defaultFieldResolver } = field;
      field.resolve = (source, args, context: Context, info) => {
        const { work } = context;
        const start = performance.now();
        const value: unknown = resolve(source, args, context, info);
        work.ms += performance.now() - start;
        work.size += 1;
        if (typeof value === 'string') work.size += value.length / 100;
        // A query may ask nothing of the rows but their type.
        if (Array.isArray(value)) work.size += value.length;
        if (work.size <= MAX_ANSWER && work.ms <= MAX_MS) return value;
        throw new GraphQLError('The query asks for too much at once.', {
          // The critical one ends the whole answer. Any other leaves a gap in it, and the next field fails anew.
          extensions: { code: 'INVALID_INPUT_ERROR', CRITICAL_ERROR: true },
        });
      };
    }
  }
}
