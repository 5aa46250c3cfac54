using GeneratedCommon;
using InGame;

namespace Pelvane.Gloamvale;

/// <summary>What the player and the enemies of a suspended floor have in common.</summary>
/// <remarks>A cell is stored as its row times 256 plus its column.</remarks>
[Record(Dependent = true)]
[Family(
    typeof(PlayerInterruptionData),
    typeof(EnemyInterruptionData),
    Discriminator = typeof(CharacterInterruptionDataType))]
public abstract partial class CharacterInterruptionData
{
    [Field(0)] public int Loc { get; set; }

    [Field(1)] public Dir Dir { get; set; }

    [Field(2)] public int Hp { get; set; }

    [Field(3)] public int MaxHp { get; set; }

    /// <summary>The flags of the permanent statuses, then for each passing one its length, type, elapsed turns and parameters.</summary>
    [Field(4)] public int[] StatusData { get; set; }
}
