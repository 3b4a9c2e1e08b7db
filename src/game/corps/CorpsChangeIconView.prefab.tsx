/** The banner as it would be, over a strip of cloths and a strip of emblems. */
import { partsOf, prefab, type Ref, ref, Sprite } from '#engine';
import { At, CandyButton, color, Dialog, Flat, Heading, Icon, Page, Well } from '#game/common/widgets';
import { Banner } from './Banner';
import { CorpsChangeIconView } from './CorpsChangeIconView';
import { CorpsChangeIconComponent } from './profile/CorpsChangeIconComponent';
import { CorpsIconBgItem } from './profile/CorpsIconBgItem';

const STRIP = { x: 32, w: 610, h: 156 };

function Strip({ name, y, strip }: { name: string; y: number; strip: Ref<CorpsChangeIconComponent> }) {
  const picture = ref(Sprite);
  const item = (
    <Icon sprite={picture} size={118}>
      <CorpsIconBgItem picture={picture} />
    </Icon>
  );
  return (
    <Well {...STRIP} y={y}>
      <Flat x={STRIP.w / 2 - 74} y={6} w={148} h={144} radius={26} paint="#fff0b8" line={6} ink={color.yellow} />
      <At name={name} x={STRIP.w / 2} y={STRIP.h / 2} width={STRIP.w} height={STRIP.h}>
        <CorpsChangeIconComponent ref={strip} item={item} />
        {item}
      </At>
    </Well>
  );
}

export default prefab(() => {
  const view = partsOf(CorpsChangeIconView);
  return (
    <Page name="CorpsChangeIconView">
      <CorpsChangeIconView parts={view} />
      <Dialog w={674} h={970} y={170} title="LEGION_49" close={[CorpsChangeIconView, 'onClickClose']}>
        <Banner banner={view.banner} x={222} y={84} size={230} />
        <Heading text="LEGION_50" x={337} y={358} w={STRIP.w} />
        <Strip name="cloths" y={384} strip={view.cloths} />
        <Heading text="LEGION_51" x={337} y={578} w={STRIP.w} />
        <Strip name="emblems" y={604} strip={view.emblems} />
        <CandyButton
          name="save"
          x={167}
          y={804}
          size={[340, 110]}
          text="HERO_BUFF_268"
          click={[CorpsChangeIconView, 'onClickBtnSave']}
          main
        />
      </Dialog>
    </Page>
  );
});
