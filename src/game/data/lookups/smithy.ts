/** Lookups of the blacksmith's workshop. */
import { Data } from '../Data';
import { findRow, type Id } from './rows';

export const getSmithInfoById = (id: Id) => findRow(Data.smithiesConfig, { id });
export const getSmithLockInfoById = (id: Id) => Data.SmithyData.smithyInfo?.smithy?.[id];
export const getSmithOrderById = (uuid: Id) => findRow(Data.smithyDailyOrdersConfig, { uuid });
export const getSmithEquipById = (uuid: Id) => findRow(Data.smithyEquipsConfig, { uuid });
export const getSmithBrokenEquipById = (uuid: Id) => findRow(Data.smithyDamageEquipsConfig, { uuid });
export const getSmithTaskById = (uuid: Id) => findRow(Data.smithyTasksConfig, { uuid });
export const getSmithForgeAttrs = (uuid: Id) => findRow(Data.smithyForgeAttrsConfig, { uuid });
export const getSmithBoxroomByLv = (level: Id) => findRow(Data.smithyBoxroomsConfig, { level });
