/** The buttons that narrow a list of heroes to a camp or a class, and the switch between camps and classes. */
import { Component, partsOf, type Ref, refs, Sprite } from '#engine';
import { playClickSound } from '#game/module/clickSound';
import { At, CandyButton, Chip, Choice, campPath, choose, classPath, Icon } from '../widgets';
import type { HeroFilter } from './heroOrder';

export class FilterBar extends Component {
  /** "All" comes first. */
  choices: Choice[] = [];
  signs: Sprite[] = [];
  /** The icon on the switch: a class while the bar shows camps, a camp while it shows classes. */
  otherSign!: Sprite;
  filter: HeroFilter = { by: 'campsite', value: 0 };
  onChange?: () => void;
  /** Called at every tap, also at one that changes nothing. */
  onTap?: () => void;
  /** Called when the bar changes from camps to classes, or back. */
  onSwitch?: () => void;

  onLoad() {
    this.redraw();
  }

  onClickOccuBtn(_event: unknown, index: string) {
    playClickSound();
    this.onTap?.();
    if (Number(index) !== this.filter.value) this.change({ ...this.filter, value: Number(index) });
  }

  onClickChange() {
    playClickSound();
    this.onTap?.();
    this.change({ by: this.filter.by === 'campsite' ? 'heroType' : 'campsite', value: 0 });
    this.onSwitch?.();
  }

  private change(filter: HeroFilter) {
    this.filter = filter;
    this.redraw();
    this.onChange?.();
  }

  private redraw() {
    const [shown, other] = this.filter.by === 'campsite' ? [campPath, classPath] : [classPath, campPath];
    choose(this.choices, this.filter.value);
    this.signs.forEach((sign, i) => {
      sign.path = shown(i + 1);
    });
    this.otherSign.path = other(1);
  }
}

/** y is its middle. */
export function FilterBarPart({ bar, y }: { bar: Ref<FilterBar>; y: number }) {
  const own = partsOf(FilterBar);
  const [choices, signs] = [refs(Choice, 5), refs(Sprite, 4)];
  const chip = (index: number) =>
    ({
      name: `filter${index}`,
      y: -29,
      choice: choices[index],
      click: [FilterBar, 'onClickOccuBtn', `${index}`],
    }) as const;
  return (
    <At name="filters" y={y}>
      <FilterBar ref={bar} parts={own} choices={choices} signs={signs} />
      <Chip {...chip(0)} x={24} w={118} text="COMMON_ALL" />
      {signs.map((sign, i) => (
        <Chip {...chip(i + 1)} x={152 + i * 100} w={90}>
          <Icon sprite={sign} x={45} y={27} size={45} />
        </Chip>
      ))}
      <CandyButton
        name="filterKind"
        x={590}
        y={-36}
        size={[136, 72]}
        paint="blue"
        click={[FilterBar, 'onClickChange']}
        face={[<Icon sprite={own.otherSign} x={42} y={31} size={45} />, <Icon icon="auto" x={92} y={31} size={48} />]}
      />
    </At>
  );
}
