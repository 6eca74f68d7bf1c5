/** Whether the work has ended by then, well or badly. */
export function settlesWithin(milliseconds: number, work: Promise<unknown>): Promise<boolean> {
  return new Promise(resolve => {
    const alarm = setTimeout(() => resolve(false), milliseconds);
    const settle = () => {
      clearTimeout(alarm);
      resolve(true);
    };
    work.then(settle, settle);
  });
}
