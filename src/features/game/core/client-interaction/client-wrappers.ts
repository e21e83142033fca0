import { wrapperClasses } from './client-callable.ts';

// Loading a wrapper's module puts its class under its namespace: nobody keeps a list.
import.meta.glob('../../**/ffi/*-wrapper.ts', { eager: true });

export { wrapperClasses };
