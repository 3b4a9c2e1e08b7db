/** The page of a `DrawResultView`. */
import { type Children, type Node, type Parts, partsOf } from '#engine';
import { CardTable } from '#game/common/dealing/CardTable';
import { At, Blocker, Box, CandyButton, type Click, HStack, Note, PaidButton, Scroll } from '#game/common/widgets';
import { Congratulations } from '../Congratulations';
import type { DrawResultView } from './DrawResultView';

const BUTTON = [330, 112] as const;

interface DrawResultPageProps {
  view: Parts<DrawResultView>;
  paint: string;
  card: Node;
  rowStep: number;
  againText: string;
  close: Click;
  again: Click;
  /** The gate or the well that the cards fly out of, placed around 0, 0. */
  children: Children;
}

export function DrawResultPage({ view, paint, card, rowStep, againText, close, again, children }: DrawResultPageProps) {
  const table = partsOf(CardTable);
  return (
    <>
      <Blocker />
      <Congratulations paint={paint} />
      <At active={false}>{card}</At>
      <Scroll name="cards" scroll={table.scroll} y={236} w={750} h={830} />
      <At name="source" ref={view.spineNode} x={375} y={1150}>
        {children}
      </At>
      <At name="flying">
        <CardTable ref={view.table} template={card} source={view.spineNode} parts={table} rowStep={rowStep} />
      </At>
      <HStack name="layout" ref={view.layout} x={375} y={1172} gap={30} active={false}>
        <CandyButton name="btnClose" ref={view.btnClose} y={-56} size={BUTTON} text="COMMON_CONFIRM" click={close} />
        <Box ref={view.againNode} y={-56} w={330} h={112}>
          <Note name="tip" label={view.tip} x={165} y={-27} size={23} max={290} />
          <PaidButton
            name="again"
            size={BUTTON}
            paint="blue"
            text={againText}
            mark=""
            markSprite={view.pay2Cost}
            amount={{ label: view.costLab }}
            click={again}
          />
        </Box>
      </HStack>
    </>
  );
}
