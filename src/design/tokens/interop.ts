import './global.css';

// The platform's own views take class names. Those of libraries are registered where the design uses them. One that
// libraries draw too needs a wrapper: registered late, it would be another component, and what it holds built anew.

type Assign = (parent: Record<string, unknown>, value: unknown, config: Target, options?: object) => void;
type Target = string[] | { target: string[] };

// The kit adds a view's classes to the very list that the view gave as its style. The React compiler
// keeps such lists from one drawing to the next, so the classes of earlier states would stay in force.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const kit = require('react-native-css-interop/dist/shared') as { assignToTarget: Assign };
const { assignToTarget } = kit;
kit.assignToTarget = (parent, value, config, options) => {
  const [property, ...rest] = Array.isArray(config) ? config : config.target;
  if (property !== undefined && rest.length === 0) {
    const list = parent[property];
    if (Array.isArray(list)) parent[property] = [...(list as unknown[])];
  }
  assignToTarget(parent, value, config, options);
};
