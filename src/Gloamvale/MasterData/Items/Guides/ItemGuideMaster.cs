using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A help page shown when the player gets a certain item.</summary>
[Record(Key = nameof(Id), Dependent = true)]
public sealed partial class ItemGuideMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public bool IsValid { get; set; }

    [Field(2)] public ItemGuideCondition? Condition { get; set; }

    [Field(3), RefersTo(typeof(HelpMaster))] public int? HelpId { get; set; }

    [Field(4)] public string? Memo { get; set; }
}
