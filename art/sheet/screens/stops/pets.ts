/** The pets' board and all that opens from it. */
import { Const } from '#game/data/Const';
import { given, type Stops, see, wait } from '../steps';

const HERD = [6, 3, 1, 2, 5, 3, 4, 0, 2, 11, 0, 1, 15, 0, 8, 25];

const herd = (petExp: number) =>
  given((player) => {
    player.clientData[Const.UNLOCK_PET] = 1;
    const met = Object.fromEntries(HERD.filter(Boolean).map((id) => [id, 1 + (id % 5)]));
    Object.assign(player.kennel, { board: [...HERD], met, greeted: [6, 3, 1, 2], shrineLevel: 11, score: 13 });
    Object.assign(player.goods, { petExp, petLow3: 34, petLow4: 11, petEgg: 3 });
  });
const board = [herd(40), 'MenuNode/btn_pet', see('PetView/petNode_0'), wait(0.5)];
const pet = [...board, 'petNode_0', see('PetInfoView/details')];

export default {
  'pet/PetView': board,
  'pet/PetStatueView': [...board, 'PetView/shrine'],
  'pet/PetStatueView-asked': [...board, 'PetView/shrine', 'ability3'],
  'pet/PetStatueLvUpView': [herd(70), 'MenuNode/btn_pet', 'PetView/levelUp', see('PetStatueLvUpView'), wait(0.8)],
  'pet/PetHelpView': [...board, 'PetView/help'],
  'pet/PetInfoView': pet,
  'pet/PetSkillInfoView': [...pet, 'skill1'],
  'pet/PetSkillInfoView-passive': [...pet, 'skill2'],
  'pet/PetAtlasAddView': [...pet, 'bonuses'],
  'pet/PetAtlasView': [...board, 'PetView/manual'],
  'pet/PetInfoView-preview': [...board, 'PetView/manual', 'pet25'],
  'pet/PetExchangeView': [...board, 'PetView/redeem'],
  'pet/PetExchangeView-redeemed': [...board, 'PetView/redeem', 'offer1'],
} satisfies Stops;
