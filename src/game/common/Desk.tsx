/** A page with scenery above and a sheet with two tabs below, as the mail and the invitations have it. */
import { Button, type Children, Component, type Label, Node, partsOf, type Ref, refs } from '#engine';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { Place } from './scenery/places';
import { Scenery } from './scenery/Scenery';
import { At, BelowNotch, Blocker, Choice, type Click, choose, LowerPaper, PageHead, Tab, Top } from './widgets';

/** The paper's upper edge. */
export const DESK_TOP = 424;
const TAB = { x: 32, gap: 6, rise: 78 };

export class DeskTabs extends Component {
  title!: Label;
  names: string[] = [];
  choices: Choice[] = [];
  buttons: Button[] = [];
  dots: Node[] = [];

  /** Tabs count from 1. The name of the tab becomes the title of the page. */
  select(tab: number) {
    choose(this.choices, tab - 1);
    for (const [index, button] of this.buttons.entries()) button.interactable = index !== tab - 1;
    i18nUtil.t(this.title, this.names[tab - 1]);
  }
}

interface DeskProps {
  desk: Ref<DeskTabs>;
  place: Place;
  /** How far the place is moved up. */
  lift: number;
  tabs: { name: string; text: string; w: number; click: Click }[];
  back: Click;
  /** Figures that stand in the scenery. */
  children?: Children;
}

export function Desk({ desk, place, lift, tabs, back, children }: DeskProps) {
  const [choices, buttons, dots] = [refs(Choice, tabs.length), refs(Button, tabs.length), refs(Node, tabs.length)];
  const own = partsOf(DeskTabs);
  const leftOf = (index: number) => tabs.slice(0, index).reduce((x, { w }) => x + w + TAB.gap, TAB.x);
  return (
    <>
      <DeskTabs
        ref={desk}
        parts={own}
        choices={choices}
        buttons={buttons}
        dots={dots}
        names={tabs.map(({ text }) => text)}
      />
      <Blocker />
      <Top>
        <BelowNotch />
        <At x={375} y={667 - lift}>
          <Scenery place={place} />
        </At>
        {children}
        <PageHead label={own.title} back={back} />
        <At>
          <LowerPaper y={DESK_TOP} />
          {tabs.map((tab, i) => (
            <Tab {...tab} x={leftOf(i)} y={DESK_TOP - TAB.rise} choice={choices[i]} button={buttons[i]} dot={dots[i]} />
          ))}
        </At>
      </Top>
    </>
  );
}
