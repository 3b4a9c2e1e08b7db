/** One notice, as high as its text, and the links in it. */
import { Component, type Label, partsOf } from '#engine';
import { Corner, Icon, Paragraph, Row, Text } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { Notice } from '#game/data/records';
import { BaseItem } from '#game/module/BaseItem';
import { platform } from '#game/platform/Platform';

const WIDTH = 702;
const AROUND_BODY = 90;
const LINKS = ['openqq', 'openqq1', 'openfacebook', 'openfacebook2'];

export class NoticeItem extends BaseItem<Notice> {
  title!: Label;
  body!: Label;

  override onData() {
    this.title.string = this.data.title;
    this.body.string = withKnownLinks(this.data.content);
    this.node.height = AROUND_BODY + this.body.node.height;
  }
}

/** Removes all links but the known ones: others could call any method of the components beside the text. */
function withKnownLinks(markup: string) {
  return markup.replace(/<\s*on\b[^>]*>/gi, (tag) => {
    const handler = /click\s*=\s*["']?(\w+)/.exec(tag)?.[1] ?? '';
    return LINKS.includes(handler) ? `<on click="${handler}">` : '<on>';
  });
}

export class NoticeItemRichTextClick extends Component {
  openqq() {
    openLink(Data.envConf.qq);
  }

  openqq1() {
    openLink(Data.envConf.qq1);
  }

  openfacebook() {
    openLink(Data.envConf.facebook);
  }

  openfacebook2() {
    openLink(Data.envConf.facebook2);
  }
}

function openLink(address = '') {
  if (/^https?:\/\//i.test(address)) platform.openPage?.(address);
}

export function NoticeRow({ x }: { x: number }) {
  const item = partsOf(NoticeItem);
  return (
    <Row name="notice" x={x} w={WIDTH} h={AROUND_BODY}>
      <NoticeItem parts={item} />
      <Corner>
        <Icon icon="bell" x={44} y={36} size={50} />
        <Text name="title" label={item.title} x={80} y={37} size={29} max={WIDTH - 104} strong />
        <Paragraph name="body" label={item.body} x={24} y={84} w={WIDTH - 48} size={25} rich>
          <NoticeItemRichTextClick />
        </Paragraph>
      </Corner>
    </Row>
  );
}
