/** An island on the hub of the New Year event. Once its time is over, it is grey and says so. */
import { type Children, Component, type Label, type Node, partsOf, type Ref } from '#engine';
import { type FestivalWindow, isWindowOpen } from '#game/common/festival/record';
import { At, Bob, type Click, color, Picture, Placard, Tappable } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { FestivalRecord } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';

export class Island extends Component {
  text = '';
  /** When the island is open. Left out, it is open during the whole event. */
  window?: FestivalWindow;
  dots: (keyof FestivalRecord)[] = [];
  label!: Label;
  dot!: Node;
  body!: Node;
  sign!: Node;

  redraw() {
    const isOpen = !this.window || isWindowOpen(this.window);
    i18nUtil.t(this.label, isOpen ? this.text : 'CJ_HD66');
    this.dot.active = isOpen && this.dots.some((field) => Data.DEggData[field]);
    for (const part of [this.body, this.sign]) part.grey = !isOpen;
  }
}

export interface IslandProps extends Pick<Island, 'text' | 'window'> {
  name: string;
  /** The middle of its lawn, its width, and the height of the things on it. */
  at: [x: number, y: number, w: number, h: number];
  click: Click;
  dots?: Island['dots'];
  isMain?: boolean;
  /** The things on the lawn, with their feet at 0, 0. */
  children: Children;
}

export function IslandPart(props: IslandProps & { island: Ref<Island> }) {
  const { name, at, click, text, window, dots, isMain, island, children } = props;
  const [x, y, w, h] = at;
  const own = partsOf(Island);
  const fit = w / 330;
  const look = isMain ? { y: 46, size: 36, paint: color.yellow } : { y: 38, size: w > 200 ? 28 : 25 };
  return (
    <Tappable name={name} x={x - w / 2} y={y - h} w={w} h={h + 76} click={click}>
      <Island ref={island} parts={own} text={text} window={window} dots={dots} />
      <At x={w / 2} y={h}>
        <Bob height={6} seconds={2.2} delay={(x % 7) * 0.3} />
        <Picture path="images/festival/islet" x={-180 * fit} y={-50 * fit} w={360 * fit} h={240 * fit} />
        <At ref={own.body} y={-4}>
          {children}
        </At>
        <Placard name="title" ref={own.sign} {...look} label={own.label} dot={own.dot} />
      </At>
    </Tappable>
  );
}
