/** A dialog that asks something, with a Cancel button and a confirming one below. */
import type { Children } from '#engine';
import { ClosableView } from '#game/module/ClosableView';
import { CandyButton, type Click } from './buttons';
import { Dialog } from './dialogs';

interface QuestionProps {
  h?: number;
  y?: number;
  title?: string;
  peek?: Children;
  /** The keys of the buttons' texts. */
  yes?: string;
  no?: string;
  confirm: Click;
  /** By default it closes a `ClosableView`. */
  cancel?: Click;
  hasClose?: boolean;
  /** Lets the confirming button grow and shrink, as the main button of a screen does. */
  main?: boolean;
  children: Children;
}

const close: Click = [ClosableView, 'onClickClose'];

/** The dialog is 600 wide. */
export function Question({ h = 400, confirm, cancel = close, hasClose, main, children, ...more }: QuestionProps) {
  const { yes = 'COMMON_CONFIRM', no = 'HERO_CANCEL', ...dialog } = more;
  const button = { y: h - 138, size: [252, 92] } as const;
  return (
    <Dialog w={600} h={h} close={hasClose ? cancel : undefined} {...dialog}>
      {children}
      <CandyButton name="cancel" text={no} paint="blue" x={36} {...button} click={cancel} />
      <CandyButton name="confirm" text={yes} x={312} {...button} click={confirm} main={main} />
    </Dialog>
  );
}
