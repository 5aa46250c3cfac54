/*
 * Numbers the prices in dungeons from 0; 2 belongs to DungeonShopPriceReserved.
 */
namespace Pelvane.Gloamvale;

public enum DungeonShopPriceType
{
    Medal,
    Free,
}
