import { type ReactNode, useState } from 'react';
import { createDependencies, type Routes } from './createDependencies';
import { DependencyContext } from './useDependencies';

export function DependencyProvider({ routes, children }: { routes: Routes; children: ReactNode }) {
  const [dependencies] = useState(() => createDependencies(routes));
  return <DependencyContext.Provider value={dependencies}>{children}</DependencyContext.Provider>;
}
