import { fireEvent, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';
import { drawInApp } from '../../testing/drawInApp';
import { WebPage } from './WebPage';

test.each([
  { code: -2, text: 'No connection.' },
  { code: -1009, text: 'No connection.' },
  { code: -8, text: '{\n    "code": -8,\n    "description": "Too late."\n}' },
])('a page that fails with $code says why', ({ code, text }) => {
  drawInApp(<WebPage url="https://www.example.org/imprint" />);
  fireEvent(screen.UNSAFE_getByType(WebView), 'error', { nativeEvent: { code, description: 'Too late.' } });
  expect(screen.getByRole('alert').props.children).toBe(text);
});
