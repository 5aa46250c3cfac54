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

    /// <summary>By the system's clock. The game asks <see cref="GetRemainingTime"/> with its own.</summary>
    public TimeSpan RemainingTime => GetRemainingTime(TimeProvider.System);

    private ExpeditionMaster KnownExpeditionMaster => ExpeditionMaster
        ?? throw new InvalidOperationException($"The expedition under way has the id {ExpeditionMasterId}, which the table of expeditions doesn't have.");

    /// <summary>Negative once they are back.</summary>
    public TimeSpan GetRemainingTime(TimeProvider clock) => EndTime - clock.GetUtcNow();
}
