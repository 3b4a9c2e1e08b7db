/** Name, picture, kind, story and record. */
import { Label, Node, prefab, ref, refs, Sprite } from '#engine';
import { color, Dialog, Even, Flat, Icon, Line, Page, Text, Title } from '#game/common/widgets';
import { BlacksmithDexInfoView } from './BlacksmithDexInfoView';
import { WareCell, WareCellPart } from './parts/WareCell';

export default prefab(() => {
  const [[title, kind, describe, record], [panel, recordNode], cell, kindIcon] = [
    refs(Label, 4),
    refs(Node, 2),
    ref(WareCell),
    ref(Sprite),
  ];
  return (
    <Page name="BlacksmithDexInfoView">
      <BlacksmithDexInfoView {...{ panel, title, cell, kindIcon, kind, describe, recordNode, record }} />
      <Dialog ref={panel} w={600} h={590} close={[BlacksmithDexInfoView, 'onClickClose']}>
        <Title name="wareName" label={title} x={300} y={64} size={36} edge={0.22} drop={0} max={470} />
        <WareCellPart cell={cell} x={215} y={108} size={170} />
        <Line x={300} y={320} gap={8}>
          <Icon sprite={kindIcon} size={50} />
          <Text label={kind} size={28} paint={color.muted} strong />
        </Line>
        <Even label={describe} x={300} y={398} w={480} h={96} size={29} />
        <Flat name="record" ref={recordNode} x={36} y={456} w={528} h={84} radius={26} paint="#f6e3b8">
          <Line x={264} y={42} gap={16}>
            <Text text="TJP_122" size={27} max={370} strong />
            <Title label={record} size={36} />
          </Line>
        </Flat>
      </Dialog>
    </Page>
  );
});
