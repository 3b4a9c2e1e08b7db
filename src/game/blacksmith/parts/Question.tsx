/** A dialog with Cancel and the way forward under whatever it asks. */

import type { Children } from '#engine';
import { CandyButton, type Click, Dialog } from '#game/common/widgets';
import { ClosableView } from '#game/module/ClosableView';

interface QuestionProps {
  h?: number;
  title?: string;
  yes?: string;
  confirm: Click;
  hasClose?: boolean;
  children: Children;
}

const cancel: Click = [ClosableView, 'onClickClose'];

/** 600 wide. */
export function Question({ h = 400, title, yes = 'COMMON_CONFIRM', confirm, hasClose, children }: QuestionProps) {
  const button = { y: h - 138, size: [252, 92] } as const;
  return (
    <Dialog w={600} h={h} title={title} close={hasClose ? cancel : undefined}>
      {children}
      <CandyButton name="cancel" text="HERO_CANCEL" paint="blue" x={36} {...button} click={cancel} />
      <CandyButton name="confirm" text={yes} x={312} {...button} click={confirm} />
    </Dialog>
  );
}
