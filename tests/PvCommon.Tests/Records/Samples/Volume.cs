using GeneratedCommon;

namespace PvCommon.Tests.Records;

/// <summary>A record whose author sets values that a file may leave out.</summary>
[Record(Constructor = false)]
public sealed partial class Volume
{
    public Volume() => (Music, Effects) = (1, 1);

    [Field(0, Name = "bgm")] public double Music { get; set; }

    [Field(1)] public double? Effects { get; set; }
}
