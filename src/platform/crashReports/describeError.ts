/** One call: Chromium writes "at name (file:line:column)", the others "name@file:line:column". */
const callPattern = /^\s*(?:at )?(.*?)[ @]?\(?((?:https?|file|blob|webpack|node):[^\s()]+):(\d+):(\d+)\)?$/;

/** The error and what caused it, the first cause first, as the crash-report service reads them. */
export function describeError(error: unknown): object[] {
  if (!(error instanceof Error)) return [{ type: 'Error', value: String(error) }];
  const frames = (error.stack ?? '').split('\n').flatMap(line => {
    const [, name, file, row, column] = line.match(callPattern) ?? [];
    return file
      ? [{ function: name || '?', filename: file, lineno: Number(row), colno: Number(column), in_app: true }]
      : [];
  });
  return [
    ...(error.cause ? describeError(error.cause) : []),
    { type: error.name, value: error.message, stacktrace: { frames: frames.reverse() } },
  ];
}
