using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>When the player took a reward that comes back every day.</summary>
[Record(Key = nameof(WatchedDateTime))]
public sealed partial class AdWatchedDateTime
{
    [Field(0)] public DateTimeOffset WatchedDateTime { get; set; }
}
