/** For pure work that most requests would only repeat. */

/** Keeps the last result under each id, for as long as the inputs are the same. Results must not be changed. */
export function lastResults<Result>() {
  const kept = new Map<number, { inputs: string; result: Result }>();
  return (id: number, inputs: unknown[], work: () => Result): Result => {
    const text = JSON.stringify(inputs);
    const last = kept.get(id);
    if (last?.inputs === text) return last.result;
    const result = work();
    kept.set(id, { inputs: text, result });
    return result;
  };
}
