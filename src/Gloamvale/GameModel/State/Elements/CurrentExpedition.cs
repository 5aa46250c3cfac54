using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>The expedition under way.</summary>
[Record(Dependent = true)]
public sealed partial class CurrentExpedition
{
    [Field(0)] public ExpeditionCharacter Character { get; set; }

    [Field(1), RefersTo(typeof(ExpeditionMaster))] public int ExpeditionMasterId { get; set; }

    [Field(2)] public DateTimeOffset StartDateTime { get; set; }

    public DateTimeOffset EndTime => StartDateTime.AddMinutes(KnownExpeditionMaster.Minutes);

    /// <summary>Negative once they are back.</summary>
    public TimeSpan RemainingTime => EndTime - DateTimeOffset.Now;

    private ExpeditionMaster KnownExpeditionMaster => ExpeditionMaster
        ?? throw new InvalidOperationException($"The expedition under way has the id {ExpeditionMasterId}, which the table of expeditions doesn't have.");
}
