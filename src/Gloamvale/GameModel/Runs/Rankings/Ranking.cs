using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Dependent = true)]
public sealed partial class Ranking
{
    [Field(0)] public RankingItem[] Items { get; set; }

    /// <summary>The results of all dungeons, without the holes that a damaged backup may have.</summary>
    public IEnumerable<AdventureResult> Results => (Items ?? []).SelectMany(static item => item?.Items ?? []).OfType<AdventureResult>();
}
