using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Key = nameof(Id))]
public sealed partial class PlayerExpMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public int Level { get; set; }

    [Field(2)] public int AttackBaseValue { get; set; }

    /// <summary>The total at which the level is reached.</summary>
    [Field(3)] public int Exp { get; set; }

    [Field(4)] public string? Memo { get; set; }
}
