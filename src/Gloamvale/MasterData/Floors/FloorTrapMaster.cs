using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Key = nameof(Id), Dependent = true)]
public sealed partial class FloorTrapMaster
{
    [Field(0)] public int Id { get; set; }

    /// <summary>The group to which the row belongs.</summary>
    [Field(1)] public int SettingId { get; set; }

    [Field(2), RefersTo(typeof(TrapMaster))] public int TrapId { get; set; }

    /// <summary>A weight within the group.</summary>
    [Field(3)] public int Probability { get; set; }

    [Field(4)] public string? Memo { get; set; }
}
