/** Caches results of functions that most requests would call with the same inputs. */

/** Keeps the last result under each id, for as long as the inputs are the same. Results must not be changed. */
export function lastResults<Result>() {
  const kept = new Map<number, { inputs: unknown[]; result: Result }>();
  return (id: number, inputs: unknown[], work: () => Result): Result => {
    const plain = inputs.map((input) => (typeof input === 'object' ? JSON.stringify(input) : input));
    const last = kept.get(id);
    if (last?.inputs.length === plain.length && plain.every((input, i) => input === last.inputs[i])) return last.result;
    const result = work();
    kept.set(id, { inputs: plain, result });
    return result;
  };
}
