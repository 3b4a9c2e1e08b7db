/** The page of a `DrawResultView`. */
import { type Children, Label, Node, partsOf, ref, refs, Sprite } from '#engine';
import { CardTable } from '#game/common/dealing/CardTable';
import { At, Blocker, Box, CandyButton, type Click, Line, Note, PaidButton, Scroll } from '#game/common/widgets';
import { Congratulations } from '../Congratulations';
import { Overture, OvertureLights } from './Overture';

const BUTTON = [330, 112] as const;

export function resultParts() {
  const [spineNode, layout, btnClose, againNode] = refs(Node, 4);
  const [tip, costLab] = refs(Label, 2);
  const [table, overture] = [ref(CardTable), ref(Overture)];
  return { table, overture, spineNode, layout, btnClose, againNode, tip, costLab, pay2Cost: ref(Sprite) };
}

interface DrawResultPageProps {
  parts: ReturnType<typeof resultParts>;
  paint: string;
  card: Node;
  rowStep: number;
  againText: string;
  close: Click;
  again: Click;
  /** What the cards fly out of, around that point. */
  children: Children;
}

export function DrawResultPage({
  parts,
  paint,
  card,
  rowStep,
  againText,
  close,
  again,
  children,
}: DrawResultPageProps) {
  const own = partsOf(CardTable);
  const title = ref(Node);
  return (
    <>
      <Blocker />
      <Congratulations paint={paint} title={title} />
      <At active={false}>{card}</At>
      <Scroll name="cards" scroll={own.scroll} y={236} w={750} h={830} />
      <At name="source" ref={parts.spineNode} x={375} y={1150}>
        {children}
      </At>
      <OvertureLights overture={parts.overture} title={title} source={parts.spineNode} x={375} y={1150} />
      <At name="flying">
        <CardTable ref={parts.table} template={card} source={parts.spineNode} parts={own} rowStep={rowStep} />
      </At>
      <Line name="layout" ref={parts.layout} x={375} y={1172} gap={30} active={false}>
        <CandyButton name="btnClose" ref={parts.btnClose} y={-56} size={BUTTON} text="COMMON_CONFIRM" click={close} />
        <Box ref={parts.againNode} y={-56} w={330} h={112}>
          <Note name="tip" label={parts.tip} x={165} y={-27} size={23} max={290} />
          <PaidButton
            name="again"
            size={BUTTON}
            paint="blue"
            text={againText}
            mark=""
            markSprite={parts.pay2Cost}
            amount={{ label: parts.costLab }}
            click={again}
          />
        </Box>
      </Line>
    </>
  );
}
