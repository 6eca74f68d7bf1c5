import { createContext, useContext } from 'react';
import type { Dependencies } from './createDependencies';

export const DependencyContext = createContext<Dependencies | undefined>(undefined);

export function useDependencies() {
  const dependencies = useContext(DependencyContext);
  if (!dependencies) {
    throw new Error(
      'DependencyContext is undefined, useDependencies() has to be used within the boundaries of DependencyProvider.',
    );
  }
  return dependencies;
}
