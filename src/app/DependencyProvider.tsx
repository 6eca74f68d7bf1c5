import { type ReactNode, useState } from 'react';
import { createDependencies } from './createDependencies';
import { DependencyContext } from './useDependencies';

export function DependencyProvider({ children }: { children: ReactNode }) {
  const [dependencies] = useState(createDependencies);
  return <DependencyContext.Provider value={dependencies}>{children}</DependencyContext.Provider>;
}
