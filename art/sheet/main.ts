/** The contact sheet: everything that is packed, shown by the game's own engine. Only the development server has it. */
import { assets, audio, director, Node, prefab, startEngine } from '#engine';
import type { AssetManifest } from '#engine/assets/manifest';
import { addChoices } from './choices';
import { picturesPage, sceneryPage, skeletonsPage } from './pages';
import { widgetsPage } from './widgetsPage';

const ASSETS = '/assets/';

const readJson = async <T>(file: string): Promise<T> => (await fetch(ASSETS + file)).json();
const folderOf = (path: string) => path.slice(0, path.lastIndexOf('/'));

await startEngine({ assetFolder: ASSETS, background: '#d9b67c' });
await assets.loadFonts('en');
const manifest = await readJson<AssetManifest>('manifest.json');
const stage = new Node('Sheet');
director.persist(stage);

function show(page: () => Node) {
  stage.destroyChildren();
  stage.addChild(prefab(page).build());
}

async function showSkeletons(folder: string) {
  const paths = Object.keys(manifest.skeletons).filter((path) => folderOf(path) === folder);
  const skeletons = await Promise.all(
    paths.map(async (path) => {
      const { animations } = await readJson<{ animations: object }>(manifest.skeletons[path].json);
      return { path, animations: Object.keys(animations) };
    }),
  );
  const names = [...new Set(skeletons.flatMap(({ animations }) => animations))];
  const play = (name: string) => {
    const able = skeletons.filter(({ animations }) => animations.includes(name)).map(({ path }) => path);
    show(() => skeletonsPage(able, name));
  };
  addChoices({ side: 'options', title: 'Animations', names, choose: play });
  play(names.includes('idle') ? 'idle' : names[0]);
}

/** The bundle of a picture, read from its page's name, as `manifest.bundles` lacks the pages with a single picture. */
const bundleOf = (path: string) => manifest.pages[manifest.pictures[path].page].replace(/^pages\/|-\d+\..*/g, '');

function showPictures(bundle: string) {
  show(() => picturesPage(Object.keys(manifest.pictures).filter((path) => bundleOf(path) === bundle)));
}

function playSound(path: string) {
  audio.stopAllEffects();
  if (path in manifest.sounds) audio.playEffect(path);
}

const places = Object.keys(manifest.data).filter((path) => folderOf(path) === 'data/scenery');
const lists = [
  { title: 'Interface', names: ['widgets'], choose: () => show(widgetsPage) },
  { title: 'Skeletons', names: [...new Set(Object.keys(manifest.skeletons).map(folderOf))], choose: showSkeletons },
  { title: 'Scenery', names: places, choose: (path: string) => show(() => sceneryPage(path)) },
  {
    title: 'Pictures',
    names: [...new Set(Object.keys(manifest.pictures).map(bundleOf))],
    choose: showPictures,
  },
];
for (const list of lists.toReversed()) addChoices({ side: 'pages', ...list });
addChoices({
  side: 'options',
  title: 'Sounds',
  names: ['silence', ...Object.keys(manifest.sounds)],
  choose: playSound,
});
show(widgetsPage);
