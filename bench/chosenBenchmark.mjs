const benchmarks = ['catalogue', 'plan'];

/** The benchmark named on the command line. */
export const chosenBenchmark = process.argv[2];

if (!benchmarks.includes(chosenBenchmark)) {
  console.error(`Name what to measure: ${benchmarks.join(' or ')}.`);
  process.exit(1);
}
