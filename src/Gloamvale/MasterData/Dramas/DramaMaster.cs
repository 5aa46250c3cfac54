using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>The story scenes of one <see cref="DramaCategory"/>.</summary>
[Record(Key = nameof(Id), Dependent = true)]
public sealed partial class DramaMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public string? Title { get; set; }

    [Field(2, ArrayRequired = true)] public Drama[] Dramas { get; set; }
}
