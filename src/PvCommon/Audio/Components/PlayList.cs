/*
 * Lets the audio engine play a list set up in a scene, by turning its enum value and components
 * into the IPlayList members.
 */
using Quarn;

namespace PvCommon.Audio.Quarn;

/// <summary>A play list that is part of a scene and has the name of its object.</summary>
public sealed class PlayList : QuarnBehaviour, IPlayList
{
    public AudioCategoriesQuarn Category { get; init; }

    public IReadOnlyList<Track> Tracks { get; init; } = [];

    /// <summary>
    /// Channels are looked up by category object, so this returns the shared ones; an undefined
    /// value such as 3 throws on reading.
    /// </summary>
    AudioCategory IPlayList.Category => Category switch
    {
        AudioCategoriesQuarn.Default => AudioCategories.Default,
        AudioCategoriesQuarn.Bgm => AudioCategories.Bgm,
        AudioCategoriesQuarn.SoundEffect => AudioCategories.SoundEffect,
        _ => throw new ArgumentException($"The play list '{Name}' names the category {Category}, which doesn't exist."),
    };

    IEnumerable<ITrack> IPlayList.Tracks => Tracks;

    /// <summary>
    /// Tracks don't count, so a list of another class with the same name and category object is
    /// equal too.
    /// </summary>
    public bool Equals(IPlayList? other) => other is not null && Name == other.Name && ((IPlayList)this).Category == other.Category;
}
