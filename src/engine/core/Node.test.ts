import { Container } from 'pixi.js';
import { describe, expect, it, vi } from 'vitest';
import { Component, director, Node, prefab, tween } from '#engine';
import { createStage, takeErrors } from '#engine/headless/stage';

const HOOKS = ['onLoad', 'onEnable', 'start', 'update', 'lateUpdate', 'onDisable', 'onDestroy'] as const;

class Probe extends Component {
  calls: string[] = [];

  constructor() {
    super();
    for (const hook of HOOKS) this[hook] = () => void this.calls.push(hook);
  }

  take() {
    return this.calls.splice(0).join(' ');
  }
}

class SpecialProbe extends Probe {}

describe('components', () => {
  it('run their hooks in order, loading inside the call that makes them active', () => {
    const stage = createStage();
    const parent = new Node();
    parent.active = false;
    const probe = parent.addChild(new Node()).addComponent(Probe);
    stage.mount(parent);
    stage.step();
    expect(probe.take()).toBe('');

    parent.active = true;
    expect(probe.take()).toBe('onLoad onEnable');
    stage.step();
    expect(probe.take()).toBe('start update lateUpdate');

    parent.active = false;
    parent.active = true;
    stage.step();
    expect(probe.take()).toBe('onDisable onEnable update lateUpdate');

    probe.node.parent = stage.root;
    expect(probe.take()).toBe('');
  });

  it('are invalid at once when destroyed, and end with the frame', () => {
    const stage = createStage();
    const node = stage.mount(new Node('doomed'));
    const probe = node.addChild(new Node()).addComponent(Probe);
    probe.take();
    node.destroy();
    node.destroy();
    expect([probe.isValid, stage.root.getChildByName('doomed'), probe.take()]).toEqual([false, null, '']);
    stage.step();
    expect(probe.take()).toBe('onDisable onDestroy');
    expect(stage.root.children).toEqual([]);
  });

  it('end with their destroyed ancestor, even if their node is moved away in between', () => {
    const stage = createStage();
    const doomed = stage.mount(new Node());
    const probe = doomed.addChild(new Node()).addComponent(Probe);
    doomed.destroy();
    probe.node.parent = stage.root;
    stage.step();
    expect([probe.calls.at(-1), stage.root.children.length]).toEqual(['onDestroy', 0]);
  });

  it('are found by class, base class and name', () => {
    const node = new Node();
    const probe = node.addComponent(SpecialProbe);
    for (const key of [SpecialProbe, Probe, 'SpecialProbe', 'Probe']) expect(node.getComponent(key)).toBe(probe);
    probe.destroy();
    expect(node.getComponent(Probe)).toBeNull();
  });

  it('that throw are reported once with their path, and all else goes on', () => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    const stage = createStage();
    const fail = () => {
      throw new Error('boom');
    };
    const node = stage.mount(new Node('faulty'));
    node.setSize(100, 100);
    node.addComponent(Component, { update: fail }).schedule(fail);
    node.on('touchend', fail);
    tween(node).call(fail).to(0.1, { opacity: 0 }).start();
    const probe = node.addComponent(Probe);

    stage.tap(node);
    stage.run(0.1);
    const errors = takeErrors();
    expect(errors).toHaveLength(4);
    for (const error of errors) expect(error).toContain('Stage/faulty');
    expect(probe.calls.filter((hook) => hook === 'update')).toHaveLength(6);
    expect(node.opacity).toBe(0);
  });
});

describe('nodes', () => {
  it('sort by zIndex, then by arrival, in the tree and for drawing', () => {
    const parent = new Node();
    const [a, b, c] = ['a', 'b', 'c'].map((name) => parent.addChild(new Node(name)));
    const order = () => parent.children.map((child) => child.name).join('');
    a.zIndex = 5;
    c.zIndex = -1;
    expect(order()).toBe('cba');
    a.zIndex = c.zIndex = 0;
    expect(order()).toBe('abc');
    b.moveToTop();
    expect(order()).toBe('acb');
    expect(parent.view.children).toEqual([a.view, c.view, b.view]);
    const drawing = new Container();
    parent.addDrawing(drawing);
    a.zIndex = -1;
    expect(parent.view.children).toEqual([a.view, drawing, c.view, b.view]);
  });

  it('give their own drawing list back when they are destroyed', () => {
    const stage = createStage();
    const parent = stage.mount(new Node());
    const apart = parent.addChild(Object.assign(new Node(), { isDrawnApart: true }));
    parent.destroy();
    stage.step();
    expect(apart.isDrawnApart).toBe(false);
  });

  it('convert points through mirrored and turned parents', () => {
    const outer = Object.assign(new Node(), { x: 100, y: 50, scaleX: -2 });
    const inner = outer.addChild(Object.assign(new Node(), { x: 10, angle: 90 }));
    const world = inner.toWorld({ x: 5, y: 0 });
    expect(world).toEqual({ x: expect.closeTo(80), y: expect.closeTo(55) });
    expect(inner.toLocal(world)).toEqual({ x: expect.closeTo(5), y: expect.closeTo(0) });
    expect(inner.view.toGlobal({ x: 5, y: 0 })).toMatchObject({ x: expect.closeTo(80), y: expect.closeTo(-55) });
  });
});

describe('scenes', () => {
  it('replace all but the persistent nodes, which notice nothing', async () => {
    const stage = createStage();
    const kept = stage.root.addComponent(Probe);
    const probes: Probe[] = [];
    const scene = prefab(() => {
      const node = new Node();
      probes.push(node.addComponent(Probe));
      return node;
    });
    for (const name of ['First', 'Second']) director.addScene(name, async () => scene);
    kept.take();

    await director.loadScene('First');
    await director.loadScene('Second');
    expect(probes.map((probe) => probe.take())).toEqual(['onLoad onEnable onDisable onDestroy', 'onLoad onEnable']);
    expect(kept.take()).toBe('');
    expect(director.scene.children.map((child) => child.path)).toEqual(['Second/Canvas', 'Second/Stage']);
  });
});
