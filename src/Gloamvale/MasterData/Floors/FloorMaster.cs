using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Key = nameof(Id), Dependent = true)]
public sealed partial class FloorMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1), RefersTo(typeof(FloorSettingMaster))] public int SettingId { get; set; }

    /// <summary>The group of the floor's items; <see cref="SettingId"/> when there is none, as for the next two.</summary>
    [Field(2)] public int? FloorItemSettingId { get; set; }

    [Field(3)] public int? FloorEnemySettingId { get; set; }

    [Field(4)] public int? FloorTrapSettingId { get; set; }

    [Field(5)] public int? FloorPopupEnemySettingId { get; set; }

    [Field(6)] public string? Memo { get; set; }
}
