/** One of the players in a fight: head, level, caption and, if there are two sides, who won. */
import { Component, type Label, type Node, partsOf, type Ref, type Sprite } from '#engine';
import { RoundHead } from '#game/common/menu/RoundHead';
import { showPortrait } from '#game/common/utils/portrait';
import { At, color, HStack, Icon, iconPath, LevelTag, Title } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';

const WON = { mark: 'trophy', text: 'PIC_1', paint: '#FFDC19' };
const LOST = { mark: 'skull', text: 'PIC_2', paint: '#BEEAFF' };

export class Leader extends Component {
  head!: Sprite;
  level!: Label;
  outcome!: Node;
  outcomeMark!: Sprite;
  outcomeText!: Label;

  show(headImg: number | string, level: number) {
    showPortrait(this.head, headImg);
    this.level.string = String(level);
  }

  showOutcome({ won }: { won: boolean }) {
    const { mark, text, paint } = won ? WON : LOST;
    this.outcome.active = true;
    this.outcomeMark.path = iconPath(mark);
    this.outcomeText.color = paint;
    i18nUtil.t(this.outcomeText, text);
  }
}

/** x, y is the middle of the head; the words stand towards the middle of the page. */
export function LeaderPart({ leader, x, y, foe }: { leader: Ref<Leader>; x: number; y: number; foe?: boolean }) {
  const own = partsOf(Leader);
  const beside = { x: foe ? -70 : 70, anchor: foe ? 'end' : 'start' } as const;
  return (
    <At name={foe ? 'leaderOther' : 'leaderMine'} x={x} y={y}>
      <RoundHead sprite={own.head} size={104} paint={foe ? color.red : color.blue} />
      <LevelTag label={own.level} y={28} anchor="middle" />
      <Title
        {...beside}
        text={foe ? 'BATTLEDATA_3' : 'BATTLEDATA_2'}
        y={-18}
        size={36}
        paint={foe ? '#ffc3b5' : '#bfe4ff'}
      />
      <HStack {...beside} name="outcome" ref={own.outcome} y={30} gap={6} active={false}>
        <Icon sprite={own.outcomeMark} size={46} />
        <Title label={own.outcomeText} size={30} />
      </HStack>
      <Leader ref={leader} parts={own} />
    </At>
  );
}
