/** In milliseconds, of one of the fastest runs: whatever else the machine does only makes a run slower. */
export function measure(run: () => void, rounds = 15) {
  const times = Array.from({ length: rounds }, () => {
    const start = performance.now();
    run();
    return performance.now() - start;
  });
  return times.sort((one, other) => one - other)[Math.floor(rounds / 20)] ?? 0;
}

export const report = (what: string, time: number) =>
  console.log(`${what.padEnd(44)}${time.toFixed(2).padStart(8)} ms`);
