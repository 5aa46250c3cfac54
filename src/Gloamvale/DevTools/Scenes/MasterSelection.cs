namespace InGame;

/// <summary>The folders of the tables as JSON.</summary>
public enum MasterSelection
{
    /// <summary>Indented, for reading.</summary>
    Debug = 0,

    Release = 1,
}
