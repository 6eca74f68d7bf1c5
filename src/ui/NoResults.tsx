import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Translations } from '../services/Translations';
import { announce } from './announce';
import { Padding } from './Padding';
import { Text } from './Text';

/** What a list says when it has nothing to show. */
export const NoResults = observer(() => {
  const words = Translations.application('no_results');
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, to whoever is still typing.
  useEffect(() => announce(words), []);
  return (
    <Padding>
      <Text>{words}</Text>
    </Padding>
  );
});
