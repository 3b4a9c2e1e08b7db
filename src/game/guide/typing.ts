/** A line of rich text as it grows letter by letter, with its markup whole at every step. */

export function typedSteps(line: string): string[] {
  const steps: string[] = [];
  const open: string[] = [];
  let typed = '';
  for (const [piece] of line.matchAll(/<[^>]+>|./gsu)) {
    typed += piece;
    if (piece.startsWith('</')) open.pop();
    else if (/^<\w.*[^/]>$|^<\w>$/.test(piece)) open.push(`</${/\w+/.exec(piece)}>`);
    else steps.push(typed + open.toReversed().join(''));
  }
  return steps;
}
