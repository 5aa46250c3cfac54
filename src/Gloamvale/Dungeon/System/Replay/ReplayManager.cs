namespace InGame;

/// <summary>Records a run, or holds the record that is being watched.</summary>
public sealed partial class ReplayManager
{
    private readonly ReplayMode _mode = ReplayMode.Recording;

    public bool IsRecording => _mode == ReplayMode.Recording;

    public bool IsReplaying => _mode == ReplayMode.Replaying;

    /// <summary>Whether the bag has been sorted in the current turn.</summary>
    public bool ItemSorted { get; private set; }

    public void OnItemSorted() => ItemSorted = true;

    public void AddPlayerActRecord(PlayerActRecord playerActRecord) => throw new NotImplementedException();
}
