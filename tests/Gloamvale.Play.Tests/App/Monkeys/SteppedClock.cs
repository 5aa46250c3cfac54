namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>A clock that stands still until it is moved, so that a seed meets the same days whenever it is played.</summary>
internal sealed class SteppedClock : TimeProvider
{
    public DateTimeOffset Now { get; set; } = new(2025, 3, 1, 9, 0, 0, TimeSpan.Zero);

    public override DateTimeOffset GetUtcNow() => Now;
}
