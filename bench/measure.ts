/** The middle one of several times, in milliseconds. */
export function median(run: () => void, rounds = 15) {
  const times = Array.from({ length: rounds }, () => {
    const start = performance.now();
    run();
    return performance.now() - start;
  });
  return times.sort((one, other) => one - other)[Math.floor(rounds / 2)] ?? 0;
}

export const report = (what: string, time: number) =>
  console.log(`${what.padEnd(44)}${time.toFixed(2).padStart(8)} ms`);
