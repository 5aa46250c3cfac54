using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Dependent = true)]
public sealed partial class Ranking
{
    [Field(0)] public RankingItem[] Items { get; set; }
}
