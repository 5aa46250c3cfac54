namespace Pelvane.Gloamvale;

/// <summary>The music of a dungeon floor.</summary>
public enum DungeonBgmType
{
    Normal,
    Ice,
    Volcano,
    Forest,
    SatanCastle1,
    SatanCastle2,
    EnemyHouse,
    BraveStage01,
    BraveStage02,
    BraveStage03,
    BraveStage04,
    BraveStage05,
    BraveBoss01,
    BraveBoss02,
    BraveBoss03,
    Remains,
    Boss,
}
