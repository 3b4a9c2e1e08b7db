/** The current round, with one shield per round on either side. A side's shield breaks with a lost round. */
import { At, Icon, Title } from '#game/common/widgets';
import { ROUND_NAMES } from '../stages';
import { TEAMS } from '../teams';

const SHIELD = { x: 156, step: 49, size: 66 };

/** `results` says for each round so far whether the player has won it. */
export function RoundBoard({ round, results }: { round: number; results: boolean[] }) {
  return (
    <At name="rounds" y={252}>
      <Title name="round" text={ROUND_NAMES[round]} x={375} size={40} max={170} />
      {TEAMS.map((index) => {
        const x = SHIELD.x + index * SHIELD.step;
        return [
          <Shield
            name={`mine${index + 1}`}
            x={x}
            round={index}
            look={results[index] === false ? 'broken' : 'blue_1'}
          />,
          <Shield name={`other${index + 1}`} x={750 - x} round={index} look={results[index] ? 'broken' : 'red_1'} />,
        ];
      })}
    </At>
  );
}

const Shield = ({ round, look, ...at }: { name: string; x: number; round: number; look: string }) => (
  <At {...at}>
    <Icon name={look} path={`images/pvp/${look}`} size={SHIELD.size} />
    {look !== 'broken' && <Title string={String(round + 1)} size={25} />}
  </At>
);
