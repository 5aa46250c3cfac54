namespace Pelvane.Gloamvale;

/// <summary>Films the screen during a replay, on systems that offer that to programs. No desktop does.</summary>
public sealed class ReplayController
{
    public bool IsRecordingAvailable => false;

    public Task<bool> IsAvailableAsync() => Task.FromResult(IsRecordingAvailable);

    /// <summary>Answers with what the player should be told; empty for nothing.</summary>
    public Task<string> StartRecordingAsync() => Task.FromResult("");

    /// <inheritdoc cref="StartRecordingAsync"/>
    public Task<string> StopRecordingAsync() => Task.FromResult("");

    /// <summary>True when there was a film to show.</summary>
    public bool Preview() => false;

    /// <summary>True when no film is left.</summary>
    public bool Discard() => true;
}
