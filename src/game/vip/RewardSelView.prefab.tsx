/** The pack's slots, over the goods that can fill the current one. */
import { Layout, Node, partsOf, prefab, refs } from '#engine';
import {
  At,
  CandyButton,
  color,
  Dialog,
  HStack,
  Page,
  Picture,
  RoundButton,
  Row,
  rowPaint,
  Scroll,
  Tappable,
  Text,
  Well,
} from '#game/common/widgets';
import { BaseContent } from '#game/module/BaseContent';
import { CandidateCell } from './gift/RewardSelItem';
import { Ring, Slot, SlotFace } from './gift/Slot';
import { RewardSelView } from './RewardSelView';

const INNER = { x: 32, w: 596 };
const SLOT = 120;

export const bundles = ['icons-cells', 'icons-goods'];

export default prefab(() => {
  const [slots, currentMarks, faces] = [refs(Node, 3), refs(Node, 3), refs(SlotFace, 3)];
  const view = partsOf(RewardSelView);
  const template = <CandidateCell />;
  const button = { y: 746, size: [282, 92] } as const;
  return (
    <Page name="RewardSelView">
      <RewardSelView parts={view} slots={slots} faces={faces} currentMarks={currentMarks} />
      <At active={false}>{template}</At>
      <Dialog w={660} h={884} title="HERO_BUFF_547" close={[RewardSelView, 'onClickClose']}>
        <HStack x={330} y={76 + SLOT / 2} gap={56}>
          {slots.map((slot, index) => (
            <Tappable
              name={`slot${index + 1}`}
              ref={slot}
              y={-SLOT / 2}
              w={SLOT}
              h={SLOT}
              click={[RewardSelView, 'onClickRwd', String(index + 1)]}
            >
              <At name="current" ref={currentMarks[index]}>
                <Ring size={SLOT} />
                <Picture path="images/vip/pointer" x={SLOT / 2 - 28} y={SLOT + 12} w={56} h={36} />
              </At>
              <Slot size={SLOT} face={faces[index]} />
            </Tappable>
          ))}
        </HStack>
        <Well {...INNER} y={244} h={374} />
        <Scroll name="candidates" scroll={view.scroll} x={INNER.x + 3} y={248} w={INNER.w - 6} h={366} radius={22}>
          <Layout type="grid" gapX={21} gapY={21} paddingLeft={19} paddingTop={19} paddingBottom={19} />
          <BaseContent ref={view.candidates} item={template} />
        </Scroll>
        <Row name="selected" ref={view.selected} {...INNER} y={636} h={92} paint={rowPaint.now}>
          <Text text="HERO_BUFF_548" x={24} y={26} size={22} paint={color.muted} strong />
          <Text label={view.selectedName} x={24} y={59} size={28} max={460} strong />
          <RoundButton
            name="preview"
            mark="search"
            x={INNER.w - 84}
            y={8}
            size={68}
            click={[RewardSelView, 'onClickPreview']}
          />
        </Row>
        <Row name="hint" ref={view.hint} {...INNER} y={636} h={92}>
          <Text
            text="HERO_BUFF_549"
            x={INNER.w / 2}
            y={44}
            size={28}
            paint={color.muted}
            anchor="middle"
            max={550}
            strong
          />
        </Row>
        <CandyButton
          {...button}
          name="cancel"
          x={36}
          paint="blue"
          text="HERO_CANCEL"
          click={[RewardSelView, 'onClickClose']}
        />
        <CandyButton
          {...button}
          name="forward"
          x={342}
          candy={view.forward}
          label={view.forwardLabel}
          click={[RewardSelView, 'onClickSure']}
        />
      </Dialog>
    </Page>
  );
});
