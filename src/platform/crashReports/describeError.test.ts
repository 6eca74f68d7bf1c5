import { describeError } from './describeError';

test.each([
  ['Chromium', '    at Timer.tick (https://app.example/bundle.js:10:20)', 'Timer.tick'],
  ['Chromium, nameless', '    at https://app.example/bundle.js:10:20', '?'],
  ['Firefox and Safari', 'tick@https://app.example/bundle.js:10:20', 'tick'],
  ['Firefox and Safari, nameless', '@https://app.example/bundle.js:10:20', '?'],
])('a call as %s writes it', (_browser, line, name) => {
  const error = new Error('It broke.');
  error.stack = `Error: It broke.\n${line}`;
  expect(describeError(error)).toMatchObject([
    { stacktrace: { frames: [{ function: name, filename: 'https://app.example/bundle.js', lineno: 10, colno: 20 }] } },
  ]);
});
