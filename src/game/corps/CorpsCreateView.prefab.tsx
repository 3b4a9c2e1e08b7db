/** The banner beside the name, the motto in a field of its own, and two settings with an arrow at each side. */
import { EditBox, Label, Node, partsOf, prefab, type Ref, ref } from '#engine';
import {
  At,
  Box,
  CandyButton,
  color,
  Dialog,
  Icon,
  Page,
  PaidButton,
  Paragraph,
  RoundButton,
  Slab,
  Text,
  TextField,
  Title,
  Well,
} from '#game/common/widgets';
import { GUILD_LIMITS } from '#game/rules/guild';
import { Banner } from './Banner';
import { CorpsCreateView } from './CorpsCreateView';

const INNER = { x: 36, w: 602 };
const MOTTO = { x: 26, y: 34, w: INNER.w - 52, h: 120, size: 26 };
const FORWARD = { x: 167, y: 728, size: [340, 116] } as const;
const TYPING = { changed: [CorpsCreateView, 'onTextChanged'], ended: [CorpsCreateView, 'onEditEnd'] } as const;

function Selector({
  name,
  y,
  text,
  label,
  method,
}: {
  name: string;
  y: number;
  text: string;
  label: Ref<Label>;
  method: string;
}) {
  return (
    <Well name={name} {...INNER} y={y} h={84}>
      <Text text={text} x={20} y={42} size={24} paint={color.muted} max={230} strong />
      <RoundButton name="left" mark="arrowLeft" x={262} y={8} size={64} click={[CorpsCreateView, method, '-1']} />
      <Text name="value" label={label} x={428} y={41} size={26} anchor="middle" max={172} strong />
      <RoundButton name="right" mark="arrowRight" x={530} y={8} size={64} click={[CorpsCreateView, method, '1']} />
    </Well>
  );
}

export default prefab(() => {
  const view = partsOf(CorpsCreateView);
  const noticeLab = ref(Label);
  const placeholder = ref(Node);
  return (
    <Page name="CorpsCreateView">
      <CorpsCreateView parts={view} />
      <Dialog w={674} h={904} y={200} titleLabel={view.titleLab} close={[CorpsCreateView, 'onClickClose']}>
        <Well x={INNER.x} y={72} w={200} h={228}>
          <Banner banner={view.banner} x={32} y={10} size={136} />
          <CandyButton
            name="changeBanner"
            x={14}
            y={152}
            size={[172, 68]}
            paint="blue"
            text="HERO_BUFF_274"
            click={[CorpsCreateView, 'onClickBtnIcon']}
          />
        </Well>
        <Text text="LEGION_35" x={260} y={132} paint={color.muted} strong />
        <Text text="LEGION_37" x={INNER.x + 4} y={330} paint={color.muted} strong />
        <Box name="mottoBox" {...INNER} y={350} h={152}>
          <Slab
            x={3}
            y={3}
            w={INNER.w - 6}
            h={146}
            radius={22}
            paint="#fffdf6"
            cutY={-7}
            deep={color.paperDeep}
            width={4.5}
            ink={color.muted}
          />
          <At ref={placeholder}>
            <Paragraph {...MOTTO} label={view.noticeHint} paint="#b08d6c" />
            <Icon icon="pencil" x={INNER.w - 38} y={114} size={42} />
          </At>
          <Paragraph {...MOTTO} name="typed" label={noticeLab} />
          <EditBox
            ref={view.noticeBox}
            label={noticeLab}
            placeholder={placeholder}
            maxLength={2 * GUILD_LIMITS.motto}
            multiline
            {...TYPING}
          />
        </Box>
        <Selector name="verify" y={524} text="LEGION_39" label={view.verifyLab} method="onClickVerify" />
        <Selector name="limit" y={620} text="LEGION_40" label={view.limitLab} method="onClickLimit" />
        <At ref={view.createPart}>
          <TextField
            name="nameBox"
            box={view.nameBox}
            x={256}
            y={160}
            w={382}
            hint="LEGION_36"
            maxLength={2 * GUILD_LIMITS.name}
            {...TYPING}
          />
          <PaidButton
            name="create"
            {...FORWARD}
            text="LEGION_3"
            mark="gem"
            amount={{ label: view.priceLab }}
            click={[CorpsCreateView, 'onClickBtnCreate']}
            main
          />
        </At>
        <At ref={view.changePart}>
          <Title label={view.nameLab} x={258} y={186} size={38} anchor="start" max={376} />
          <CandyButton name="save" {...FORWARD} text="HERO_BUFF_268" click={[CorpsCreateView, 'onClickBtnSave']} main />
        </At>
      </Dialog>
    </Page>
  );
});
