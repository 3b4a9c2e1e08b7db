import { expect, it } from 'vitest';
import { Button, Component, instantiate, Label, Node, partsOf, prefab, ref } from '#engine';
import { createStage } from '#engine/headless/stage';

class Row extends Component {
  title!: Label;
  buttons: Node[] = [];
  outside!: Node;

  onClick(_: unknown, text: string) {
    this.title.string = text;
  }
}

const page = prefab(() => {
  const [row, button] = [partsOf(Row), ref(Node)];
  return (
    <node name="page">
      <node name="row">
        <Row parts={row} buttons={[button]} />
        <node>
          <Label ref={row.title} string="before" />
        </node>
        <node name="button" ref={button} width={100} height={100}>
          <Button click={[Row, 'onClick', 'after']} />
        </node>
      </node>
      <node name="header" ref={row.outside} />
    </node>
  );
});

it('copies a live node with inner references remapped and outer ones kept', () => {
  const stage = createStage();
  stage.mount(page);
  const [row, header] = [stage.find('row'), stage.find('header')];
  const copy = stage.mount(instantiate(row));
  copy.y = 300;
  stage.tap('button');

  expect([stage.text(row), stage.text(copy)]).toEqual(['before', 'after']);
  expect(copy.getComponent(Row)?.buttons[0]).toBe(copy.find('button'));
  expect(copy.getComponent(Row)?.outside).toBe(header);
});

it('copies a function that was given to a component, but not one that the component made for itself', () => {
  class Counter extends Component {
    format = (count: number) => `${count}`;
    self = () => this;
  }
  const template = new Node();
  template.addComponent(Counter, { format: (count) => `x${count}` });
  const copy = instantiate(template).getComponent(Counter);
  expect(copy?.format(3)).toBe('x3');
  expect(copy?.self()).toBe(copy);
});

it('refuses a prefab with a loose ref or a misspelt handler', () => {
  const build = (content: () => Node) => () => prefab(() => <node>{content()}</node>).build();
  const withoutTitle = () => {
    const row = partsOf(Row);
    void row.title;
    return <Row parts={row} />;
  };
  expect(build(() => <Row title={ref(Label)} />)).toThrow('nothing has the ref to: Label');
  expect(build(() => <Label ref={partsOf(Row).title} />)).toThrow('nothing has the ref to: Row');
  expect(build(withoutTitle)).toThrow('nothing has the ref to: Row.title');
  expect(build(() => <Button click={[Row, 'onKlick']} />)).toThrow('Row has no method onKlick');
});

// @ts-expect-error a component has no such field
<Label fontSise={20} />;
// @ts-expect-error the ref is of another kind
<Row title={ref(Node)} />;
