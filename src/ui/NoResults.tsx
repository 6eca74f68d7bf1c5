import { observer } from 'mobx-react-lite';
import { Translations } from '../services/Translations';
import { Padding } from './Padding';
import { Text } from './Text';

/** What a list says when it has nothing to show. */
export const NoResults = observer(() => (
  <Padding>
    <Text>{Translations.application('no_results')}</Text>
  </Padding>
));
