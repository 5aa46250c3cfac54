using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind(3, Dropped = true)]
public sealed partial class UnlockConditionReserved : UnlockCondition
{
    [Field(0)] private int ReservedNumber { get; set; }
}
