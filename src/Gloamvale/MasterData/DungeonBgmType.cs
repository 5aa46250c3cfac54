/*
 * Identifies background music by fixed numbers from 0 to 16. ExpeditionMaster uses it as well as
 * dungeons, so a change here reaches both.
 */
namespace Pelvane.Gloamvale;

/// <summary>The music of a dungeon floor.</summary>
public enum DungeonBgmType
{
    Normal = 0,
    Ice = 1,
    Volcano = 2,
    Forest = 3,
    SatanCastle1 = 4,
    SatanCastle2 = 5,
    EnemyHouse = 6,
    BraveStage01 = 7,
    BraveStage02 = 8,
    BraveStage03 = 9,
    BraveStage04 = 10,
    BraveStage05 = 11,
    BraveBoss01 = 12,
    BraveBoss02 = 13,
    BraveBoss03 = 14,
    Remains = 15,
    Boss = 16,
}
