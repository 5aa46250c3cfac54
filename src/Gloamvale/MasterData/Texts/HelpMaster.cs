using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A story scene, a tip or both, played at a set moment.</summary>
[Record(Key = nameof(Id), Dependent = true)]
public sealed partial class HelpMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public string? Title { get; set; }

    /// <summary>The scene in <see cref="DramaCategory.Help"/>.</summary>
    [Field(2)] public int? DramaMasterId { get; set; }

    [Field(3), RefersTo(typeof(TipsMaster))] public int? TipsMasterId { get; set; }

    /// <summary>Whether it plays each time, not only until it was seen.</summary>
    [Field(4)] public bool IsRepeat { get; set; }

    [Field(5)] public string? Memo { get; set; }
}
