import { useNestedRouter } from './router-hooks.ts';
import { RouterOutlet } from './router-outlet.tsx';

/** The page of a flow that only hosts its children, from the initial one on. */
export const FlowOutlet = () => <RouterOutlet router={useNestedRouter()} />;
