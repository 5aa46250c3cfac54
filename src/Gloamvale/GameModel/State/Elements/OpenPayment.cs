using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>Medals that were paid during a run, for goods that the run has still to be saved with.</summary>
[Record]
public sealed partial class OpenPayment
{
    [Field(0)] public int Medals { get; set; }

    /// <summary>That of the run's last save without the goods.</summary>
    [Field(1)] public long RunStamp { get; set; }
}
