using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A squall that drives players on who stay too long.</summary>
[Record]
public sealed partial class ActionLimitInfo
{
    /// <summary>The turn of the floor.</summary>
    [Field(0)] public int ActionCount { get; set; }

    [Field(1)] public string Message { get; set; }

    [Field(2)] public bool IsMoveNextFloor { get; set; }
}
