/** The calendar of a new zone's first week. */
import { Label, Node, partsOf, prefab, refs, Widget } from '#engine';
import { At, color, Dialog, Flat, Icon, light, Page, SlabLayers, TapToClose, Text } from '#game/common/widgets';
import { COLUMN, columnAt, NewZoneDateView } from './NewZoneDateView';
import { SUB_EVENTS } from './subEvents';

const [W, DAYS, LINE] = [726, 7, 104];
const PAINTS = ['#f2715c', '#f0a032', '#8d6be0', '#48aef5', '#ef6fa5', '#5cc25a'];
const TABLE = { x: columnAt(0), y: 132, w: columnAt(DAYS) - columnAt(0), h: LINE * PAINTS.length + 10 };

export const bundles = ['perks'];

export default prefab(() => {
  const view = partsOf(NewZoneDateView);
  const [bars, titles, dates] = [refs(Node, PAINTS.length), refs(Label, PAINTS.length), refs(Label, DAYS)];
  return (
    <Page name="NewZoneDateView">
      <NewZoneDateView parts={view} bars={bars} titles={titles} dates={dates} />
      <Dialog w={W} h={800} y={300} title="SD_HD_12" anywhere={[NewZoneDateView, 'onClickClose']}>
        <At x={W / 2}>
          <Flat {...TABLE} radius={20} paint={color.paperDeep} />
          {[1, 3, 5].map((c) => (
            <Flat {...TABLE} x={columnAt(c)} w={COLUMN} radius={0} paint="#f9ebc9" />
          ))}
          <Flat {...TABLE} radius={20} line={3} ink={color.paperEdge} />
          <At name="today" ref={view.today} y={TABLE.y}>
            <Flat x={-44} y={-62} w={88} h={TABLE.h + 62} radius={20} paint="#ffd95c" alpha={0.75} />
            <Icon path="images/perks/pennant" y={-66} size={32} tint={color.red} />
          </At>
          {dates.map((label, c) => (
            <Text
              name={`date${c}`}
              label={label}
              x={columnAt(c) + COLUMN / 2}
              y={TABLE.y - 30}
              size={28}
              anchor="middle"
              max={84}
              strong
            />
          ))}
          {Object.values(SUB_EVENTS).map(({ mark, text }, i) => (
            <At name={`bar${i + 1}`} ref={bars[i]} y={TABLE.y + 55 + i * LINE} width={COLUMN} height={62} anchorX={0}>
              <At height={62}>
                <Widget left={4} right={8} />
                <SlabLayers paint={PAINTS[i]} cutY={8} rim={4} />
              </At>
              <At width={24} height={74}>
                <Widget right={4} />
                <SlabLayers paint={light(PAINTS[i], 0.6)} radius={9} cut={4} />
              </At>
              <Icon icon={mark} x={48} y={-3} size={70} />
              <Text text={text} label={titles[i]} x={92} y={-2} size={25} paint={color.white} strong />
            </At>
          ))}
        </At>
      </Dialog>
      <TapToClose y={1150} />
    </Page>
  );
});
