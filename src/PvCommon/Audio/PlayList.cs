namespace PvCommon.Audio;

/// <summary>Tracks that play one after the other. Lists are equal by name and category; what they hold does not count.</summary>
public sealed class PlayList(AudioCategory category) : IPlayList
{
    public PlayList()
        : this(AudioCategories.Default)
    {
    }

    public string? Name { get; set; }

    public AudioCategory Category { get; } = category;

    public List<ITrack> Tracks { get; } = [];

    IEnumerable<ITrack> IPlayList.Tracks => Tracks;

    public bool Equals(IPlayList? other) => other != null && Name == other.Name && Category == other.Category;

    public override bool Equals(object? obj) => Equals(obj as IPlayList);

    public override int GetHashCode() => HashCode.Combine(Name, Category);
}
