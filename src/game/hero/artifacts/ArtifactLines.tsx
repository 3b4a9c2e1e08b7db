/** The lines of an artifact's values: its main value in gold, its random ones in sea green. */
import { Component, Label, Node, type Ref, refs, Sprite } from '#engine';
import type { ArtifactInfo } from '#game/common/previews/artifactInfo';
import { At, Icon, iconPath, Title } from '#game/common/widgets';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';

const LOOKS = { main: ['star', '#ffde7b'], random: ['crystal', '#a3f4e5'], none: ['minus', '#9cb1d2'] };

export class ArtifactLines extends Component {
  rows: Node[] = [];
  signs: Sprite[] = [];
  labels: Label[] = [];

  /** Returns the number of lines shown. */
  show(info: () => ArtifactInfo) {
    const hasRandom = info().randomAttributes.length > 0;
    const texts = () => [info().mainAttribute, ...(hasRandom ? info().randomAttributes : [i18n.t('LEGION_104')])];
    const { length } = texts();
    this.rows.forEach((row, i) => {
      const [sign, paint] = i === 0 ? LOOKS.main : hasRandom ? LOOKS.random : LOOKS.none;
      row.active = i < length;
      this.signs[i].path = iconPath(sign);
      this.labels[i].color = paint;
      write(this.labels[i], () => texts()[i] ?? '');
    });
    return Math.min(length, this.rows.length);
  }
}

/** `heights` are the middles of the lines: first the main one, then the random ones. */
export function Lines({ lines, heights, max }: { lines: Ref<ArtifactLines>; heights: number[]; max: number }) {
  const [rows, signs, labels] = [refs(Node, heights.length), refs(Sprite, heights.length), refs(Label, heights.length)];
  return (
    <At>
      <ArtifactLines ref={lines} rows={rows} signs={signs} labels={labels} />
      {heights.map((y, i) => (
        <At ref={rows[i]} y={y}>
          <Icon sprite={signs[i]} x={15} size={30} />
          <Title
            name={`line${i + 1}`}
            label={labels[i]}
            x={40}
            size={24}
            max={max}
            anchor="start"
            edge={0.14}
            drop={0}
          />
        </At>
      ))}
    </At>
  );
}
