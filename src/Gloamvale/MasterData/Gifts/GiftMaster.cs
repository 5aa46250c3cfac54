using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Key = nameof(Id), Dependent = true)]
public sealed partial class GiftMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public string Name { get; set; }

    [Field(2, ArrayRequired = true)] public RewardItem[] Items { get; set; }

    [Field(3)] public DateTimeOffset? ExpiredDateInternal { get; set; }

    [Field(4)] public GiftGuideInfo? GiftGuideInfo { get; set; }

    [Field(5)] public string? Memo { get; set; }

    public DateTimeOffset ExpiredDate => ExpiredDateInternal ?? DateTimeOffset.MaxValue;
}
