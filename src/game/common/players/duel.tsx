/** Parts that show a fight between two players: the background of each side, and how it ended. */
import { Component, type Label, partsOf, type Ref, type Sprite } from '#engine';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { At, Icon, iconPath, type Placed, type Sized, Slab, Title } from '../widgets';

/** The colours of a gain and of a loss, for letters on paper. */
export const CHANGE_PAINT = { gain: '#3f9a34', loss: '#d8352f' };

export const signed = (change: number) => (change >= 0 ? `+${change}` : String(change));

/** The background of one side: the player's is blue. */
export const SideGround = ({ isFoe, ...box }: Sized & { isFoe?: boolean }) => (
  <Slab {...box} paint={isFoe ? '#f7b5a6' : '#a9d8fa'} radius={28} cutY={8} width={5} rim={4} />
);

/** The sign "VS" around x, y. */
export const Versus = ({ size = 100, ...at }: Placed & { size?: number }) => (
  <At {...at}>
    <Icon path="images/fight/versus" size={size * 1.1} />
    <Title string="VS" size={size * 0.35} />
  </At>
);

export class Outcome extends Component {
  icon!: Sprite;
  word!: Label;

  show({ isWin }: { isWin: boolean }) {
    this.icon.path = iconPath(isWin ? 'trophy' : 'skull');
    this.word.color = isWin ? '#ffdc19' : '#beeaff';
    i18nUtil.t(this.word, isWin ? 'PIC_1' : 'PIC_2');
  }
}

interface OutcomeMarkProps extends Placed {
  outcome: Ref<Outcome>;
  size?: number;
  /** The width that the word shrinks to. */
  max?: number;
}

/** A trophy or a skull around x, y, and the word behind it. */
export function OutcomeMark({ outcome, size = 32, max = size * 2.9, ...at }: OutcomeMarkProps) {
  const own = partsOf(Outcome);
  return (
    <At name="outcome" {...at}>
      <Outcome ref={outcome} parts={own} />
      <Icon sprite={own.icon} size={size * 1.5} />
      <Title label={own.word} x={size * 0.95} size={size} anchor="start" max={max} />
    </At>
  );
}
