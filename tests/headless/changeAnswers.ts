/** From here on, other data reach the game than the server has sent. */
import { Http } from '#game/network/Http';

export function changeAnswers(change: (path: string, data: unknown) => unknown) {
  const { transport } = Http._ins;
  Http._ins.transport = (request, report) =>
    transport(request, (outcome) => {
      const envelope = outcome.kind === 'answer' ? JSON.parse(outcome.body) : { errcode: 1 };
      if (envelope.errcode) return report(outcome);
      const data = change(new URL(request.address).pathname, envelope.data);
      report({ kind: 'answer', body: JSON.stringify({ ...envelope, data }) });
    });
}
