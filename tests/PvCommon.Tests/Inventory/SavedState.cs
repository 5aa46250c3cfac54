using GeneratedCommon;
using PvCommon.Tests.Records;

namespace PvCommon.Tests.Inventory;

[Record]
public sealed partial class SavedState
{
    [Field(0)] public int Gold { get; set; }

    [Field(1)] public Item[]? BaggageItems { get; set; }
}
