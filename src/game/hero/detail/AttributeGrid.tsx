/** The six attributes that matter most, in two lines. */
import { Component, Label, type Ref, refs } from '#engine';
import { At, color, Icon, type Placed, Row, Text } from '#game/common/widgets';
import type { Hero } from '#game/data/records';
import { write } from '#game/i18n/i18nUtil';
import { attackOf, attributeOf, attributeText, isMelee } from '../attributes/attributeText';

const CELLS = [
  { mark: 'sword', text: 'HERO_XINXI_1', type: 'attack' },
  { mark: 'heart', text: 'HERO_XINXI_2', type: 'life' },
  { mark: 'shield', text: 'HERO_XINXI_5', type: 'repelResist' },
  { mark: 'lightning', text: 'HERO_XINXI_6', type: 'attackSpeed' },
  { mark: 'target', text: 'HERO_XINXI_7', type: 'attackRange' },
  { mark: 'boots', text: 'HERO_XINXI_10', type: 'movingSpeed' },
] as const;

export class AttributeGrid extends Component {
  values: Label[] = [];

  show(hero: Hero) {
    CELLS.forEach(({ type }, i) => {
      const entry = type === 'attack' ? attackOf(hero) : attributeOf(hero, type);
      write(this.values[i], () => attributeText(entry, { isNear: isMelee(hero) }));
    });
  }
}

export function AttributeCells({ grid, ...at }: Placed & { grid: Ref<AttributeGrid> }) {
  const values = refs(Label, CELLS.length);
  return (
    <At {...at}>
      <AttributeGrid ref={grid} values={values} />
      {CELLS.map(({ mark, text, type }, i) => (
        <Row x={(i % 3) * 237} y={Math.floor(i / 3) * 86} w={228} h={78}>
          <Icon icon={mark} x={36} y={36} size={48} />
          <Text text={text} x={68} y={22} size={21} max={152} paint={color.muted} />
          <Text name={type} label={values[i]} x={68} y={50} size={29} max={150} strong />
        </Row>
      ))}
    </At>
  );
}
